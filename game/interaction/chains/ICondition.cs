namespace GameModules.InteractableSystem;

/// <summary>Something that has to happen once.</summary>
public interface ICondition
{
    bool IsPassed { get; }

    event Action<ICondition>? OnPassed;

    void Run();

    void Reset();
}
