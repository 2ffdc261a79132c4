namespace GameModules.BreakableSystem;

/// <summary>What hangs below it waits until the player has a certain level, whatever tool he has been lent, or is sent there.</summary>
public sealed class InItsTurn : Component
{
    private IPlayerLevelService _levels = null!;

    public required int Level { get; init; }

    protected override void OnStarted()
    {
        _levels.OnLevelUp += Look;
        Look(_levels.GetLevel());
    }

    protected override void OnDestroyed() => _levels.OnLevelUp -= Look;

    [Inject]
    private void Construct(IPlayerLevelService levels) => _levels = levels;

    private void Look(int level)
    {
        foreach (var item in Object.All<BreakableItem>()) item.IsEarly = level < Level;
    }
}
