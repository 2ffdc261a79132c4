/*
 * Asks for horses one at a time until enough are selected. Each click runs Look, which completes
 * the lesson or calls TeachAnew; that empties the cell list through LetGo, and Teach gathers the
 * cells again and lights the next choice.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class HorseStableCellButtonTutorialDecision(
    HorseStableCellButtonTutorialScenario scenario,
    IUnmaskUIService unmaskService,
    IBreedingUI breedingUI)
    : HighlightTutorialDecision(scenario, unmaskService, breedingUI)
{
    private readonly List<IHorseStableCellUI> _cells = [];

    private int Chosen => _cells.Count(static cell => cell.IsSelected);

    /// <summary>
    /// With two words but one cell, Min gives 1, so one horse is enough. Until it is done, Chosen
    /// also stays a valid index into Words.
    /// </summary>
    private bool IsDone => Chosen >= Math.Min(scenario.Words.Count, _cells.Count);

    protected override void Teach()
    {
        var horses = breedingUI.HorseCollection;
        for (var i = 0; i < horses.Count; i++) _cells.Add(horses.GetStableCellAt(i));
        if (IsDone)
        {
            Complete();
            return;
        }
        foreach (var cell in _cells) cell.OnClicked += Look;
        // The scenario's cell is suggested if it exists and is not selected yet, else the last one
        // still free.
        var suggested = _cells.ElementAtOrDefault(scenario.CellIndex) is { IsSelected: false } meant ? meant : _cells.FindLast(static cell => !cell.IsSelected);
        Highlight(horses.Content, suggested?.Object, scenario.Words[Chosen]);
    }

    protected override void LetGo()
    {
        foreach (var cell in _cells) cell.OnClicked -= Look;
        // Without this, TeachAnew would list each cell twice and count one selection as two.
        _cells.Clear();
    }

    private void Look(IHorseStableCellUI clicked)
    {
        if (IsDone) Complete();
        else TeachAnew();
    }
}
