namespace GameModules.BreakableSystem;

/// <summary>What hangs below it waits until the player has a certain level, or is sent there.</summary>
public sealed class InItsTurn : Component
{
    private IToolService _tools = null!;

    public required int Level { get; init; }

    protected override void OnStarted()
    {
        _tools.OnToolChanged += Look;
        Look(_tools.GetEffectiveLevel());
    }

    protected override void OnDestroyed() => _tools.OnToolChanged -= Look;

    [Inject]
    private void Construct(IToolService tools) => _tools = tools;

    private void Look(int level)
    {
        foreach (var item in Object.All<BreakableItem>()) item.IsEarly = _tools.GetEffectiveLevel() < Level;
    }
}
