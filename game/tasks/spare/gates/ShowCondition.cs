namespace GameCore.Gameplay.Tasks;

/// <summary>Something that must be so before an object is shown.</summary>
internal abstract class ShowCondition : Component
{
    public event Action? Changed;

    public abstract void Initialize();

    public abstract bool IsMet();

    protected void CallChanged() => Changed?.Invoke();
}
