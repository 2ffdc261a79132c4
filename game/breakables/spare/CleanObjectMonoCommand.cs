/*
 * Cleans the listed objects one after another when the command is executed.
 */
namespace GameModules.BreakableSystem;

internal sealed class CleanObjectMonoCommand : MonoCommand
{
    public required IReadOnlyList<CleanableObject> Objects { get; init; }

    public override void Execute()
    {
        foreach (var one in Objects) one.Clean();
    }
}
