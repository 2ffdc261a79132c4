/*
 * Unlocks the listed area blockers one after another when the command is executed.
 */
namespace GameModules.BreakableSystem;

internal sealed class UnlockAreaBlockerMonoCommand : MonoCommand
{
    public required IReadOnlyList<AreaBlocker> Blockers { get; init; }

    public override void Execute()
    {
        foreach (var blocker in Blockers) blocker.Unlock();
    }
}
