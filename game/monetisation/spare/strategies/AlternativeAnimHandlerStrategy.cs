/*
 * Keeps the flag of a MotherHorseRvOfferContainer when the window takes the request, and uses it
 * at each show. SetupHandler picks the tweens of the window's AlternativeAnimHolder by it, and
 * SetupButtons passes it on as the free offer. SetupContainer therefore has to come before both.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>The request says whether this is the special occasion: then the window comes in its first way, and is free.</summary>
public sealed class AlternativeAnimHandlerStrategy : DefaultHandlerStrategy
{
    private bool _useCustomSequence;

    public override void SetupContainer(ShowRvOfferContainer container)
    {
        if (container is MotherHorseRvOfferContainer request) _useCustomSequence = request.UseCustomSequence;
    }

    public override void SetupHandler(RvOfferWindow window, RvOfferPopupConfig config)
    {
        // True gives PrimaryTweens, false AlternativeTweens. Without a holder the window keeps the
        // tweens it has.
        if (window.Object.Find<AlternativeAnimHolder>() is { } holder) holder.Choose(window.Panel, _useCustomSequence);
        else window.World.Log.Warning($"[AlternativeAnimHandlerStrategy] AlternativeAnimHolder не знайдено на {window.Object.Name}");
    }

    /// <summary>
    /// The flag stands where the base passes GetFreeOffer &amp;&amp; IsFreeFirstUse, so neither of
    /// those counts here.
    /// </summary>
    public override IReadOnlyList<RewardButtonUI> SetupButtons(
        RvOfferButtonsController controller,
        RvOfferWindow.SaveData saveData,
        ShowRvOfferContainer container) =>
        controller.SetupButtons(_useCustomSequence, container.RewardButtonActive, container.PlacementName);
}
