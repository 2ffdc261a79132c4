/*
 * Enables the listed spend area sequences one after another when the command is executed.
 */
namespace GameCore.Gameplay.Breakable;

internal sealed class UnlockSpendAreaSequenceMonoCommand : MonoCommand
{
    public required IReadOnlyList<SpendAreaSequence> SpendAreaSequences { get; init; }

    public override void Execute()
    {
        foreach (var sequence in SpendAreaSequences) sequence.Enable();
    }
}
