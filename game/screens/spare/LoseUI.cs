/*
 * Lets a click on the background hide this screen and restart the level. Init adds the handler, so
 * it must run once: a second run would make one click restart twice.
 */
namespace NewUI;

/// <summary>A click anywhere begins the level again.</summary>
public sealed class LoseUI : ScreenUI
{
    private ILevelsService _levelsService = null!;

    public required Button BackgroundButton { get; init; }

    public override void Init()
    {
        base.Init();
        BackgroundButton.Clicked += TryAgain;
    }

    [Inject]
    private void Construct(ILevelsService levelsService) => _levelsService = levelsService;

    private void TryAgain()
    {
        World.Log.Info("Lose closed");
        Hide();
        _levelsService.Restart();
    }
}
