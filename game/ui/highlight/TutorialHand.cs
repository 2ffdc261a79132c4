/*
 * Loops a hand that shrinks and moves, then returns, and lets rings spread at the turning point.
 * Switching the object on or off, as SetEnable does, starts or stops it all by way of OnEnabled
 * and OnDisabled. Play builds the hand's loop, which calls Tap once a round; Tap starts separate
 * tweens for the rings, so Stop has to end those as well. OnCreated must have stored the resting
 * position before Play or Stop runs, because both put the hand there.
 */
namespace Kestrum.Features.Unmask;

/// <summary>A finger that taps again and again.</summary>
public sealed class TutorialHand : Component
{
    private Vector2 _handOriginalAnchoredPosition;
    private Tween _finger;

    public required Rectangle HandRect { get; init; }
    public TapAnimationNode[] Taps { get; init; } = [];
    public Vector3 HandRectScaleStart { get; init; } = new(0.85f);
    public float HandRectScaleInDuration { get; init; } = 0.25f;
    public float HandRectScaleOutDuration { get; init; } = 0.25f;
    public Easing HandRectScaleInEase { get; init; } = Ease.OutQuad;
    public Easing HandRectScaleOutEase { get; init; } = Ease.OutQuad;
    public float HandRectMovementVertical { get; init; } = 20;
    public float HandRectMovementInDuration { get; init; } = 0.25f;
    public float HandRectMovementOutDuration { get; init; } = 0.25f;
    public Easing HandRectMovementInEase { get; init; } = Ease.OutQuad;
    public Easing HandRectMovementOutEase { get; init; } = Ease.OutQuad;
    public float TapShowDelay { get; init; } = 0.12f;
    public Easing TapScaleEase { get; init; } = Ease.OutQuad;
    public float TapFadeStart { get; init; } = 1;
    public float TapFadeTarget { get; init; }
    public float TapTargetDuration { get; init; } = 0.4f;

    public void SetEnable(bool isEnabled) => Object.Active = isEnabled;

    public void SetAnchoredPosition(Vector2 position) => Object.Rectangle.Position = position;

    public void SetRotationEuler(Vector3 degrees) => Object.LocalRotation = Angles.Turn(degrees);

    protected override void OnCreated() => _handOriginalAnchoredPosition = HandRect.Position;

    protected override void OnEnabled() => Play();

    protected override void OnDisabled() => Stop();

    private void Play()
    {
        // Also puts the hand back to rest, so that the loop starts from a known pose.
        Stop();
        // Keeps the rings unseen until the first Tap.
        foreach (var tap in Taps) tap.TapIMG.Object.LocalScale = Vector3.Zero;
        var hand = HandRect.Object;
        var up = HandRect.Object.Up.AsVector2();
        // By default a round takes 0.5 seconds: 0.25 to press and 0.25 to come back, with Tap
        // between them. Join runs the movement along with the scaling before it.
        _finger = World.Tweens.Sequence()
            .Append(hand.ScaleTo(HandRectScaleStart, HandRectScaleInDuration).From(Vector3.One).With(HandRectScaleInEase))
            .Join(HandRect.PositionTo(_handOriginalAnchoredPosition + up * HandRectMovementVertical, HandRectMovementInDuration).With(HandRectMovementInEase))
            .Call(Tap)
            .Append(hand.ScaleTo(Vector3.One, HandRectScaleOutDuration).With(HandRectScaleOutEase))
            .Join(HandRect.PositionTo(_handOriginalAnchoredPosition, HandRectMovementOutDuration).With(HandRectMovementOutEase))
            .Tween.Loop(Tween.Endless).InRealTime();
    }

    private void Tap()
    {
        for (var i = 0; i < Taps.Length; i++)
        {
            var image = Taps[i].TapIMG;
            var scale = Taps[i].TargetScale;
            // The rings follow each other, by default at 0, 0.12 and 0.24 seconds after the tap.
            image.Object.ScaleTo(scale, TapTargetDuration).From(Vector3.Zero).With(TapScaleEase).After(TapShowDelay * i).InRealTime();
            image.FadeTo(TapFadeTarget, TapTargetDuration).From(TapFadeStart).After(TapShowDelay * i).InRealTime();
        }
    }

    private void Stop()
    {
        _finger.Stop();
        foreach (var tap in Taps)
        {
            // The scaling runs on the ring's object but the fade on its graphic, so each is
            // stopped separately.
            tap.TapIMG.Object.StopTweens();
            World.Tweens.StopAll(tap.TapIMG);
        }
        HandRect.Position = _handOriginalAnchoredPosition;
        HandRect.Object.LocalScale = Vector3.One;
    }
}
