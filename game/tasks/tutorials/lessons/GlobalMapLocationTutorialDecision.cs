namespace GameCore.Gameplay.Tasks;

public sealed class GlobalMapLocationTutorialDecision(GlobalMapLocationTutorialScenario scenario, IUnmaskUIService unmaskService, IGlobalMapUI map)
    : HighlightTutorialDecision(scenario, unmaskService, map)
{
    private GlobalMapLocationButtonUI? _button;

    protected override void Teach()
    {
        _button = map.GetLocationButton(scenario.Level);
        map.FocusLocationForTutorial(_button);
        _button.OnLocationClicked += Choose;
        Highlight(_button.TutorialTarget);
    }

    protected override void LetGo() => _button?.OnLocationClicked -= Choose;

    private void Choose(GlobalMapLocationButtonUI button) => Complete();
}
