/*
 * Makes TutorialService the answer to requests for ITutorialService.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class TutorialServiceInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<ITutorialService, TutorialService>();
}
