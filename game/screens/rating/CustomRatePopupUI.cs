/*
 * Walks a star card from its entrance to its own removal. Initialize wires the buttons and leaves
 * the card invisible and shut to clicks, then OnStarted calls Show, which opens it. Submit leads
 * by two delayed calls to Thank and on to Hide, while the cancel button goes to Hide directly.
 * Hide destroys the object once it has faded, so a card serves for one question.
 */
namespace Kestrum.Features.RatePopup;

/// <summary>Five stars to choose from, and thanks for them. It lives until it is answered.</summary>
public sealed class CustomRatePopupUI : BaseRatePopupCustomView
{
    private const float Seconds = 0.25f, SecondsOfChoice = 0.6f, SecondsOfThanks = 1.6f; // what he has chosen is seen first

    private IRatePopupProvider _provider = null!;
    private SteeringHolds _steering = null!;

    public required Group CanvasGroup { get; init; }

    /// <summary>Switched off until the card is shown.</summary>
    public required SceneObject Veil { get; init; }

    public required SceneObject MainContent { get; init; }

    /// <summary>What the card shows at first.</summary>
    public required SceneObject Question { get; init; }

    /// <summary>Comes in its place once it is answered.</summary>
    public required SceneObject Thanks { get; init; }

    public required BaseButtonUI SubmitButton { get; init; }
    public required BaseButtonUI CancelButton { get; init; }
    public required IReadOnlyList<(BaseButtonUI Button, Image Icon)> Stars { get; init; }
    public required Sprite FullStar { get; init; }
    public required Sprite EmptyStar { get; init; }

    public int Rating { get; private set; }

    public bool IsAsking => CanvasGroup.Responds;

    public override void Initialize(IRatePopupProvider provider)
    {
        _provider = provider;
        SubmitButton.OnClicked += Submit;
        CancelButton.OnClicked += Hide;
        // The index starts at 0 and the rating at 1, so the first star gives 1 and a click cannot
        // give 0.
        foreach (var (index, star) in Stars.Index()) star.Button.OnClicked += () => Rate(index + 1);
        Leave();
        CanvasGroup.Opacity = 0;
        MainContent.LocalScale = Vector3.Zero;
    }

    public override void Show()
    {
        // All stars are filled beforehand, so submitting without a choice counts as the full
        // rating.
        Rate(Stars.Count);
        Veil.Active = true;
        CanvasGroup.CatchesPointer = true;
        _steering.Set(this, true);
        // Clicks count only after the entrance is over, a quarter of a second later.
        Move(1, Ease.OutBack).OnComplete(() => CanvasGroup.Responds = true);
    }

    public override void Hide()
    {
        Leave();
        _steering.Set(this, false);
        Move(0, Ease.InBack).OnComplete(Object.Destroy);
    }

    protected override void OnStarted() => Show();

    [Inject]
    private void Construct(SteeringHolds steering) => _steering = steering;

    private void Rate(int rating)
    {
        Rating = rating;
        // A rating of 3 fills the stars at 0, 1 and 2 and empties the rest.
        foreach (var (index, star) in Stars.Index()) star.Icon.Sprite = index < rating ? FullStar : EmptyStar;
    }

    private void Submit()
    {
        CanvasGroup.Responds = false; // what lies behind it waits until the thanks are over
        // With five stars only a 5 reaches the provider; a 4 just gets the thanks.
        if (Rating == Stars.Count) _provider.ShowRatePopup();
        World.Tweens.Call(SecondsOfChoice, this, static card => card.Thank()).InRealTime().TiedTo(Object);
    }

    private void Thank()
    {
        Question.Active = false;
        Thanks.Active = true;
        World.Tweens.Call(SecondsOfThanks, this, static card => card.Hide()).InRealTime().TiedTo(Object);
    }

    private void Leave() => CanvasGroup.Responds = CanvasGroup.CatchesPointer = false;

    /// <summary>
    /// Scale and opacity run side by side for the same time. Only the fade is returned, so whatever
    /// a caller hangs on the end waits for that one.
    /// </summary>
    private Tween Move(float to, Ease ease)
    {
        MainContent.ScaleTo(to, Seconds).With(ease).InRealTime();
        return CanvasGroup.FadeTo(to, Seconds).With(ease).InRealTime();
    }
}
