namespace Kestrum.Features.Unmask;

/// <summary>The dark sheet with a hole in it, which stays over its target, and a hand that taps there.</summary>
public sealed class UnmaskUI : UIRootElementMono, ILateStep
{
    private const float HandSize = 200;

    private UnmaskSettings _unmaskSettings = new();
    private bool _isFollowing;

    /// <summary>The dark sheet.</summary>
    public required Hole Background { get; init; }

    /// <summary>Marks where the hole is.</summary>
    public required Rectangle Target { get; init; }

    public required TutorialHand Hand { get; init; }

    public void Setup(UnmaskSettings settings)
    {
        _unmaskSettings = settings;
        ChangeChainSettings(settings.ChainSettings);
    }

    public void StopUpdate() => _isFollowing = false;

    protected override void PlayShowAnimation()
    {
        base.PlayShowAnimation();
        Background.Object.Active = _unmaskSettings.WithBackground;
        Background.Object.Rectangle.Position = new(0, _unmaskSettings.BackgroundVerticalOffset);
        Background.Opacity = _unmaskSettings.BackgroundAlpha;
        Background.Target = Target;
        Hand.SetEnable(_unmaskSettings.WithHand);
        _isFollowing = true;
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
        if (!_unmaskSettings.Target.IsAlive()) return;
        var (middle, size) = PlaceOf(_unmaskSettings.Target);
        (Target.Width, Target.Height) = (size.X, size.Y);
        Target.Position = Object.Rectangle.FromWindow(middle);
        if (!_unmaskSettings.WithHand) return;
        Hand.SetAnchoredPosition(Target.Position + _unmaskSettings.HandOffsetFromTarget);
        Hand.SetRotationEuler(_unmaskSettings.HandRotation);
        var edge = Object.Rectangle.Size / 2 - new Vector2(HandSize);
        Hand.Object.LocalScale = new(Target.Position.X > edge.X ? -1 : 1, Target.Position.Y < -edge.Y ? -1 : 1, 1); // there it comes from the other side
    }

    /// <summary>The middle in pixels, the size in units.</summary>
    private (Vector2 Middle, Vector2 Size) PlaceOf(SceneObject target)
    {
        if (target.Find<Rectangle>() is not { } rectangle)
            return (World.Views.Camera?.ToScreen(target.Position).AsVector2() ?? default, _unmaskSettings.MaskSize);
        var box = rectangle.OnWindow;
        return (box.Middle, _unmaskSettings.WithSprite ? _unmaskSettings.MaskSize : box.Size / Object.FindAbove<Canvas>()!.Scale);
    }
}
