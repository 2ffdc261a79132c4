namespace KestrumTemplates.RvPlacements;

/// <summary>A zone whose background a window may replace by a picture of its own.</summary>
public abstract class BackgroundPopupZone : BackgroundZoneBase, IConfigurableZone
{
    public void ApplyOverride(ZoneOverrideConfig config)
    {
        if (config is not BackgroundZoneOverrideConfig background) WarnOfKind<BackgroundZoneOverrideConfig>(config);
        else if (Paint(background.BackgroundSprite, null) && background.BackgroundSprite is { } sprite) Note($"Background override → sprite='{sprite.Name}'");
    }
}

/// <summary>Where the thing on offer is seen.</summary>
public sealed class MainPopupZone : BackgroundPopupZone
{
    public override PopupZoneSlot Slot => PopupZoneSlot.Main;
}

/// <summary>Below it, and tells what it brings.</summary>
public class DownAreaZone : BackgroundPopupZone
{
    public override PopupZoneSlot Slot => PopupZoneSlot.DownArea;
}
