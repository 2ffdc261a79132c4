/*
 * Shows a group's title, with one tween for its entrance and another for its exit. HideHeader only
 * starts the exit tween, and ShowHeader activates the object and stops that tween.
 */
namespace GameCore.UI.Shop;

public interface IShopHeaderView
{
    void SetText(string text);
}

/// <summary>The title of a group.</summary>
public sealed class UIShopHeader : UIShopUnit, IShopHeaderView
{
    public required Text HeaderText { get; init; }
    public CurveMoveTween? MoveTween { get; init; }

    /// <summary>The way out, when its group has nothing left.</summary>
    public required CurveScaleTween ScaleTween { get; init; }

    private bool _isHidden;

    public void SetText(string text) => HeaderText.Value = text;

    public override void PlayShowAnimation() => MoveTween?.PlayAnimation();

    public void HideHeader()
    {
        // A header that is not active plays no exit, and ShowHeader then has none to stop.
        _isHidden = Object.IsActive;
        if (_isHidden) ScaleTween.PlayAnimation();
    }

    public void ShowHeader()
    {
        Object.Active = true;
        if (_isHidden) ScaleTween.StopAnimation();
        _isHidden = false;
    }
}
