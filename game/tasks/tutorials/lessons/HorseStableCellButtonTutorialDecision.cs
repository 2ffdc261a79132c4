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
        _cell = breedingUI.HorseCollection.GetStableCellAt(scenario.CellIndex);
        _cell.OnClicked += Choose;
        Highlight(_cell.Object);
    }

    protected override void LetGo()
    {
        if (_cell != null) _cell.OnClicked -= Choose;
    }

    private void Choose(IHorseStableCellUI cell) => Complete();
}
