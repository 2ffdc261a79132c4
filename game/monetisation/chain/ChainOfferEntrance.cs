/*
 * Builds the opening animation of a chain popup as one tween sequence. Play puts the panel, its
 * background and the close button into their start states at once, then returns the sequence,
 * which calls back to the caller when the gifts should appear and when the list should scroll.
 * Timings and easings are fixed when the object is made.
 */
namespace GameCore.UI.Shop.Popups;

/// <summary>How the popup of a chain comes: its panel grows and settles, the gifts appear, and last the button that closes it.</summary>
public sealed class ChainOfferEntrance
{
    public required Rectangle Panel { get; init; }
    public required SceneObject PanelBackground { get; init; }

    /// <summary>Seen from where the panel rests.</summary>
    public Vector2 PanelStartPosition { get; init; } = new(0, -160);

    public float PanelMoveDelay { get; init; } = 0.05f;
    public float PanelMoveDuration { get; init; } = 0.25f;
    public Easing PanelMoveEase { get; init; } = Ease.OutCubic;
    public float PanelScaleDuration { get; init; } = 0.3f;
    public Easing PanelScaleEase { get; init; } = Ease.OutBack;
    public Vector3 PanelBackgroundStartScale { get; init; } = new(1, 0.3f, 1);
    public float PanelBackgroundScaleDuration { get; init; } = 0.25f;
    public Easing PanelBackgroundScaleEase { get; init; } = Ease.OutCubic;

    /// <summary>From when the gifts begin to appear until the list scrolls.</summary>
    public float BundleShowOverallDuration { get; init; } = 0.3f;

    public float CloseButtonScaleDuration { get; init; } = 0.2f;
    public Easing CloseButtonScaleEase { get; init; } = Ease.OutBack;

    public Tween Play(Action showBundles, Action scroll, SceneObject closeButton)
    {
        Panel.Position = PanelStartPosition;
        Panel.Object.LocalScale = Vector3.Zero;
        PanelBackground.LocalScale = PanelBackgroundStartScale;
        // Stays off until scroll has been called, so the popup can't be closed with it before
        // then.
        closeButton.Active = false;
        closeButton.LocalScale = Vector3.Zero;
        // With the default values the panel grows from 0 to 0.3 s, while its move and its
        // background run from 0.05 to 0.3 s; showBundles is called at 0.3 s, scroll at 0.6 s, and
        // the close button has its full size at 0.8 s.
        return Panel.World.Tweens.Sequence()
            .Append(Panel.Object.ScaleTo(1, PanelScaleDuration).With(PanelScaleEase))
            .Insert(PanelMoveDelay, Panel.PositionTo(Vector2.Zero, PanelMoveDuration).With(PanelMoveEase))
            .Insert(PanelMoveDelay, PanelBackground.ScaleTo(1, PanelBackgroundScaleDuration).With(PanelBackgroundScaleEase))
            .Call(showBundles)
            .Pause(BundleShowOverallDuration)
            .Call(scroll)
            .Call(() => closeButton.Active = true)
            .Append(closeButton.ScaleTo(1, CloseButtonScaleDuration).With(CloseButtonScaleEase));
    }
}
