/*
 * Remembers the last request that brought texts and writes them into the window's text zones at
 * each show. SetupContainer stores the request, SetupHandler does the writing. Before the first
 * such request there is nothing to write.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Writes the texts of a request into the zones. They stay there until others come.</summary>
public sealed class TextZoneFillStrategy : DefaultHandlerStrategy
{
    private TextOverrideRvOfferContainer? _container;

    /// <summary>
    /// A request of another kind gives null in the cast, so the earlier texts are kept.
    /// </summary>
    public override void SetupContainer(ShowRvOfferContainer container) => _container = container as TextOverrideRvOfferContainer ?? _container;

    public override void SetupHandler(RvOfferWindow window, RvOfferPopupConfig config)
    {
        foreach (var (slot, text) in _container?.ZoneTexts ?? [])
        {
            // An empty text leaves the zone as it is, and gives no warning even if the slot has no
            // text zone.
            if (text == "") continue;
            if (window.GetZone<ITextZone>(slot) is { } zone) zone.SetText(text);
            else window.World.Log.Warning($"[TextZoneFillStrategy] Слот '{slot}' не містить ITextZone або не зареєстрований.");
        }
    }
}
