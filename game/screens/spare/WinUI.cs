/*
 * Puts the star animation behind the fade in of a screen and moves to the next level on a click.
 * The star count travels in a field, because base.Show calls StartUnfadeAnimation without an
 * argument.
 */
namespace NewUI;

/// <summary>Shows the stars that were won. A click anywhere goes on.</summary>
public sealed class WinUI : ScreenUI
{
    private ILevelsService _levelsService = null!;
    private int _currentStars;

    public required Button BackgroundButton { get; init; }
    public required StarsUI StarsUI { get; init; }

    public override void Init()
    {
        base.Init();
        BackgroundButton.Clicked += GoOn;
    }

    /// <summary>
    /// ScreensService opens screens through this one, and so without stars.
    /// </summary>
    public override void Show() => Show(0);

    public void Show(int starsCount)
    {
        _currentStars = starsCount;
        base.Show();
    }

    /// <summary>
    /// The stars are reset while the sequence is built, before the fade has begun.
    /// </summary>
    protected override Tween StartUnfadeAnimation() =>
        World.Tweens.Sequence().Append(base.StartUnfadeAnimation()).Append(StarsUI.StartAnimation(_currentStars)).Tween.TiedTo(Object);

    [Inject]
    private void Construct(ILevelsService levelsService) => _levelsService = levelsService;

    private void GoOn()
    {
        Hide();
        _levelsService.Next();
    }
}
