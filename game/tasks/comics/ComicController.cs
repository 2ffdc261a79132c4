/*
 * Plays the pages in order: Initialize hides them and hooks the buttons, then Play shows the first
 * and starts a reading. Page calls back when a reading starts, which arms the next press, and when
 * it ends, which frees the button or, in Mixed mode, goes straight on. Continue reads further or
 * turns the page; past the last one, as on a skip, the comic hides itself and raises OnCompleted.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>A comic on the screen, read page by page.</summary>
public sealed class ComicController : UIRootElementMono
{
    private int _pageIndex;
    private bool _canClickButton = true;

    /// <summary>At least one.</summary>
    public required IReadOnlyList<Page> Pages { get; init; }
    public ReadMode ReadMode { get; init; }
    public required BaseButtonUI ContinueButton { get; init; }
    public required BaseButtonUI SkipButton { get; init; }
    public ButtonMode ButtonMode { get; init; } = ButtonMode.SwitchOnly;
    public bool IsAllowSkip { get; init; } = true;
    public required ButtonBounce ButtonAnim { get; init; }

    /// <summary>Read to the end, or skipped.</summary>
    public event Action? OnCompleted;

    private Page CurrentPage => Pages[_pageIndex];

    public override IProgressOperation Initialize()
    {
        foreach (var page in Pages) page.Initialize();
        AllowContinue(ButtonMode == ButtonMode.AlwaysActive);
        SkipButton.Object.Active = IsAllowSkip;
        ContinueButton.OnClicked += Continue;
        SkipButton.OnClicked += Complete;
        return base.Initialize();
    }

    public void Play()
    {
        _pageIndex = 0;
        CurrentPage.Enable();
        Read();
    }

    public void Restart()
    {
        foreach (var page in Pages)
        {
            // Without its count back at zero, a page once read has no groups left, and Page.Read
            // would return without calling back.
            page.ResetPage();
            page.Disable();
        }
        RestButton();
        Play();
    }

    protected override void OnDestroyed()
    {
        ContinueButton.OnClicked -= Continue;
        SkipButton.OnClicked -= Complete;
    }

    /// <summary>
    /// With three groups on a page, -1 plays them in one reading, while 1 takes three.
    /// </summary>
    private void Read() => CurrentPage.Read(ReadMode == ReadMode.Page ? -1 : 1, () => _canClickButton = true, ReadCompleted);

    private void ReadCompleted()
    {
        AllowContinue(true);
        if (ReadMode == ReadMode.Mixed && !CurrentPage.IsCompleted) Continue();
        else ButtonAnim.AnimateButton();
    }

    /// <summary>At most one press counts for each reading.</summary>
    private void Continue()
    {
        if (!_canClickButton) return;
        _canClickButton = false;
        RestButton();
        // A page counts its groups as soon as they are scheduled, so with AlwaysActive a press
        // during the last group already turns the page.
        if (CurrentPage.IsCompleted && !TurnPage()) return;
        Read();
    }

    private bool TurnPage()
    {
        CurrentPage.Disable();
        // With three pages, index 2 ends the comic, and the index stays there until Play sets it
        // to 0.
        if (_pageIndex == Pages.Count - 1)
        {
            Complete();
            return false;
        }
        _pageIndex++;
        CurrentPage.Enable();
        return true;
    }

    private void Complete()
    {
        Object.Active = false;
        OnCompleted?.Invoke();
    }

    private void RestButton()
    {
        AllowContinue(ButtonMode == ButtonMode.AlwaysActive);
        ButtonAnim.StopAnimation();
    }

    private void AllowContinue(bool isAllowed) => ContinueButton.SetInteractableBlock(this, isBlocked: !isAllowed);
}
