namespace KestrumTemplates.RvPlacements;

/// <summary>
/// A part of an offer's window. What its author left out is told in the log in Ukrainian, here and in all of game/monetisation: those texts
/// are fixed, since people search for them.
/// </summary>
public abstract class PopupZoneBase : Component, IPopupZone
{
    public abstract PopupZoneSlot Slot { get; }

    public virtual void ApplyStyle(PopupStyleDefinition style) { }

    protected void Note(string what) => World.Log.Info($"[{GetType().Name}] {what}");

    protected void Warn(string what) => World.Log.Warning($"[{GetType().Name}] {what}");

    protected void WarnOfKind<TExpected>(ZoneOverrideConfig config) =>
        Warn($"Очікує {typeof(TExpected).Name}, отримано '{config.GetType().Name}'. Пропускаємо.");
}
