/*
 * Asks the levels service for a restart when the button acts; Construct has to supply the service
 * first.
 */
namespace Kestrum.UI;

internal sealed class RestartButtonUI : ActionButtonUI
{
    private ILevelsService _levelsService = null!;

    [Inject]
    private void Construct(ILevelsService levelsService) => _levelsService = levelsService;

    protected override bool Act()
    {
        _levelsService.Restart();
        return true;
    }
}
