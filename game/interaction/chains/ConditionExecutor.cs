/*
 * Watches a list of conditions and raises OnPassed when one passes and all read as passed. Run
 * resets them, subscribes Pass to each and then starts them.
 */
namespace GameModules.InteractableSystem;

/// <summary>Tells when all its conditions have passed, in whatever order.</summary>
public sealed class ConditionExecutor : Component
{
    public IReadOnlyList<ICondition> Conditions { get; init; } = [];

    public event Action? OnPassed;

    public void Run()
    {
        Reset();
        foreach (var condition in Conditions) condition.OnPassed += Pass;
        // A second loop, so that a condition that passes during another's Run is already heard.
        foreach (var condition in Conditions) condition.Run();
    }

    protected override void OnDestroyed() => Reset();

    [Inject]
    private void Construct(Container container)
    {
        foreach (var condition in Conditions) container.Inject(condition);
    }

    private void Reset()
    {
        // Unsubscribing first keeps Reset from reaching Pass, and a repeated Run from subscribing
        // twice.
        foreach (var condition in Conditions) condition.OnPassed -= Pass;
        foreach (var condition in Conditions) condition.Reset();
    }

    private void Pass(ICondition condition)
    {
        condition.OnPassed -= Pass;
        if (Conditions.All(one => one.IsPassed)) OnPassed?.Invoke();
    }
}
