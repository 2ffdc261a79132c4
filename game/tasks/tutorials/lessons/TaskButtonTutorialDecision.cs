/*
 * Highlights the HUD's task view and completes on its OnShowTaskClicked; LetGo removes the same
 * handler that Teach added.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class TaskButtonTutorialDecision(TaskButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IHud hud)
    : HighlightTutorialDecision(scenario, unmaskService)
{
    protected override void Teach()
    {
        hud.TaskUI.OnShowTaskClicked += Complete;
        Highlight(((Component)hud.TaskUI).Object);
    }

    protected override void LetGo() => hud.TaskUI.OnShowTaskClicked -= Complete;
}
