/*
 * Lights the map's go button and completes on its click. LetGo undoes Teach's subscription, so
 * Teach can run again after the map was left.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class GlobalMapTravelButtonTutorialDecision(GlobalMapTravelButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IGlobalMapUI map)
    : HighlightTutorialDecision(scenario, unmaskService, map)
{
    protected override void Teach()
    {
        map.OnGoButtonClicked += Complete;
        Highlight(map.GoButtonTutorialTarget);
    }

    protected override void LetGo() => map.OnGoButtonClicked -= Complete;
}
