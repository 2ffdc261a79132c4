/*
 * Writes its fixed message to the world's log when executed.
 */
namespace GameModules.BreakableSystem;

internal sealed class ConsoleLogMonoCommand : MonoCommand
{
    public required string Message { get; init; }

    public override void Execute() => World.Log.Info(Message);
}
