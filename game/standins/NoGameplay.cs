/// <summary>A scene in which nobody plays.</summary>
public sealed class NoGameplay : ILevelGameplayInitializer
{
    public void Initialize() { }

    public void Destroy() { }
}
