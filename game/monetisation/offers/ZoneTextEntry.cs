/*
 * Pairs one popup region with the text meant for it.
 */
namespace GameCore.Gameplay.Advertisement;

public sealed record ZoneTextEntry(PopupZoneSlot Slot, string Text);
