namespace KestrumTemplates.RvPlacements;

public abstract class PopupZoneBase : Component, IPopupZone
{
    public abstract PopupZoneSlot Slot { get; }

    public virtual void ApplyStyle(PopupZoneAppearance appearance) { }

    protected void Warn(string what) => World.Log.Warning($"[{GetType().Name}] {what}");

    protected void WarnOfKind<TExpected>(ZoneOverrideConfig config) =>
        Warn($"Очікує {typeof(TExpected).Name}, отримано '{config.GetType().Name}'. Пропускаємо.");
}
