/*
 * Checks at a fixed interval which gift lies in the band, enlarges it and shrinks the one before.
 * Watch takes the gifts and starts the loop anew; Stop ends it and leaves the scales as they are.
 * The loop must not outlive the gifts, so it also ends when the component is destroyed.
 */
namespace GameCore.UI.Shop.Popups;

/// <summary>Enlarges the picture of the gift that lies in a band of the view.</summary>
public sealed class ChainOfferZoom : Component
{
    private IReadOnlyList<BundleReward> _bundles = [];
    private BundleReward? _currentZoomTarget;
    private Routine _loop;

    /// <summary>The upper and the lower edge of the band.</summary>
    public required Rectangle ZoomRectMax { get; init; }
    public required Rectangle ZoomRectMin { get; init; }

    public float ZoomUpdateInterval { get; init; } = 1;
    public float MinScale { get; init; } = 1;
    public float MinScaleDuration { get; init; } = 0.2f;
    public Easing MinScaleEase { get; init; } = Ease.OutQuad;
    public float MaxScale { get; init; } = 1.2f;
    public float MaxScaleDuration { get; init; } = 0.3f;
    public Easing MaxScaleEase { get; init; } = Ease.OutBack;

    public void Watch(IReadOnlyList<BundleReward> bundles)
    {
        _bundles = bundles;
        // All gifts start small, so none counts as enlarged, and one from an earlier list is not
        // touched again.
        _currentZoomTarget = null;
        foreach (var bundle in bundles) bundle.SetRewardScaleImmediately(MinScale);
        World.Routines.Replace(ref _loop, Loop());
    }

    public void Stop() => _loop.Stop();

    protected override void OnDestroyed() => Stop();

    private IEnumerator<Wait> Loop()
    {
        while (true)
        {
            var focus = FindFocus();
            // Only a change starts tweens; a gift that stays in the band is not animated again at
            // each check.
            if (focus != _currentZoomTarget)
            {
                _currentZoomTarget?.SetRewardScale(MinScale, MinScaleDuration, MinScaleEase);
                focus?.SetRewardScale(MaxScale, MaxScaleDuration, MaxScaleEase);
                _currentZoomTarget = focus;
            }
            yield return Wait.Seconds(ZoomUpdateInterval);
        }
    }

    private BundleReward? FindFocus()
    {
        var (top, bottom) = (ZoomRectMax.OnWindow.Middle.Y, ZoomRectMin.OnWindow.Middle.Y);
        // Y grows downwards. With a band from 300 to 500 and gifts at 320 and 480, the earlier one
        // in the list wins.
        for (var i = 0; i < _bundles.Count; i++)
        {
            var middle = _bundles[i].Object.Rectangle.OnWindow.Middle.Y;
            if (_bundles[i].Object.IsActive && middle >= top && middle <= bottom) return _bundles[i];
        }
        return null;
    }
}
