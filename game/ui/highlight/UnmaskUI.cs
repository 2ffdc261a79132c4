/*
 * Darkens the screen around a target and keeps the hole and the hand on it as it moves. Setup must
 * run before the show, since PlayShowAnimation reads the settings in Shown and starts the
 * following. From then on LateStep calls Follow each frame until OnEndHide or StopUpdate ends it.
 */
namespace Kestrum.Features.Unmask;

/// <summary>The dark sheet with a hole in it, which stays over its target, and a hand that taps there.</summary>
public sealed class UnmaskUI : UIRootElementMono, ILateStep
{
    private bool _isFollowing;
    private double _cameAt;

    /// <summary>The dark sheet.</summary>
    public required Hole Background { get; init; }

    /// <summary>Marks where the hole is.</summary>
    public required Rectangle Target { get; init; }

    public required TutorialHand Hand { get; init; }

    public UnmaskSettings Shown { get; private set; } = new();

    public void Setup(UnmaskSettings settings)
    {
        Shown = settings;
        ChangeChainSettings(settings.ChainSettings);
    }

    public void StopUpdate() => _isFollowing = false;

    protected override void PlayShowAnimation()
    {
        base.PlayShowAnimation();
        Background.Object.Active = Shown.WithBackground;
        Background.Object.Rectangle.Position = new(0, Shown.BackgroundVerticalOffset);
        Background.Opacity = Shown.BackgroundAlpha;
        Background.Target = Target;
        Background.Shape = Shown.WithSprite ? Shown.MaskSprite : null;
        Background.PixelsPerUnit = Shown.SlicePixelPerUnit;
        Hand.SetEnable(Shown.WithHand);
        _isFollowing = true;
        _cameAt = World.Clock.RealTime;
        // Places the hole at once instead of waiting for the next late step.
        Follow();
    }

    protected override void OnEndHide()
    {
        base.OnEndHide();
        StopUpdate();
    }

    void ILateStep.LateStep(float seconds)
    {
        if (_isFollowing) Follow();
    }

    private void Follow()
    {
        // With LetsThrough at 0.5, presses reach what lies below for half a second of real time;
        // for a background segment the sheet does not hold them at all.
        Background.HoldsPointer = !Shown.ChainSettings.IsBackgroundSegment && World.Clock.RealTime - _cameAt >= Shown.LetsThrough;
        // Without a living target the hole stays where it was last.
        if (!Shown.Target.IsAlive()) return;
        var (middle, size) = PlaceOf(Shown.Target);
        (Target.Width, Target.Height) = (size.X, size.Y);
        Target.Position = Object.Rectangle.FromWindow(middle);
        if (!Shown.WithHand) return;
        Hand.SetAnchoredPosition(Target.Position + Shown.HandOffsetFromTarget);
        Hand.SetRotationEuler(Shown.HandRotation);
    }

    /// <summary>The middle in pixels, the size in units.</summary>
    private (Vector2 Middle, Vector2 Size) PlaceOf(SceneObject target)
    {
        // A target without a rectangle stands in the world, so the camera projects it and the size
        // comes from MaskSize.
        if (target.Find<Rectangle>() is not { } rectangle)
            return (World.Views.Camera?.ToScreen(target.Position).AsVector2() ?? default, Shown.MaskSize);
        var box = rectangle.OnWindow;
        // Dividing by the canvas scale turns pixels into units: 200 pixels at scale 2 are 100
        // units.
        return (box.Middle, Shown.WithSprite ? Shown.MaskSize : box.Size / Object.FindAbove<Canvas>()!.Scale);
    }
}
