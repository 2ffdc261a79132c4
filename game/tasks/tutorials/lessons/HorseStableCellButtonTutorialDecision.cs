namespace GameCore.Gameplay.Tasks;

public sealed class HorseStableCellButtonTutorialDecision(
    HorseStableCellButtonTutorialScenario scenario,
    IUnmaskUIService unmaskService,
    IBreedingUI breedingUI)
    : HighlightTutorialDecision(scenario, unmaskService, breedingUI)
{
    private IHorseStableCellUI? _cell;

    protected override void Teach()
    {
        var horses = breedingUI.HorseCollection;
        _cell = scenario.CellIndex < horses.Count ? horses.GetStableCellAt(scenario.CellIndex) : null;
        if (_cell is not { IsSelected: false }) // a press would take back a horse that the player has chosen already
        {
            Complete();
            return;
        }
        _cell.OnClicked += Choose;
        Highlight(_cell.Object);
    }

    protected override void LetGo() => _cell?.OnClicked -= Choose;

    private void Choose(IHorseStableCellUI cell) => Complete();
}
