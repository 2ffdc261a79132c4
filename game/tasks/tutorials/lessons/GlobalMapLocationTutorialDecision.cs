/*
 * Brings the scenario's level into focus on the map and lights its button. The lesson completes on
 * a click there or on any goal chosen on the map, whichever comes first.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>One place lies in the light, and any other will do.</summary>
public sealed class GlobalMapLocationTutorialDecision(GlobalMapLocationTutorialScenario scenario, IUnmaskUIService unmaskService, IGlobalMapUI map)
    : HighlightTutorialDecision(scenario, unmaskService, map)
{
    private GlobalMapLocationButtonUI? _button;

    protected override void Teach()
    {
        _button = map.GetLocationButton(scenario.Level);
        map.FocusLocationForTutorial(_button);
        _button.OnLocationClicked += Choose;
        map.OnGoalChosen += Complete;
        Highlight(_button.TutorialTarget);
    }

    protected override void LetGo()
    {
        // Still null when the lesson ends before the map was shown.
        _button?.OnLocationClicked -= Choose;
        map.OnGoalChosen -= Complete;
    }

    private void Choose(GlobalMapLocationButtonUI button) => Complete();
}
