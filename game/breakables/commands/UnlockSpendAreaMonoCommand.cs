/*
 * Opens the listed spend areas through the progress controller, in the order of the list.
 */
namespace GameCore.Gameplay.Breakable;

/// <summary>Lets places be paid.</summary>
public sealed class UnlockSpendAreaMonoCommand : MonoCommand
{
    private IProgressController _progressController = null!;

    public required IReadOnlyList<SpendAreaData> SpendAreas { get; init; }

    public override void Execute()
    {
        // An exception here skips the remaining areas; MonoCommands.Execute logs it and goes on
        // with the next command.
        foreach (var area in SpendAreas) _progressController.Open(area);
    }

    [Inject]
    private void Construct(IProgressController progressController) => _progressController = progressController;
}
