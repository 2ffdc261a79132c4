/*
 * Reports offers that would fail the player, in three passes with different needs. Look wants a
 * scene in play, and holds the configured windows against the types that the scheduler, buttons,
 * popups and spawners ask for. LookAtVideos collects placements from the windows and from the
 * buttons that exist by then, so it finds less if it is called too early. LookAtFinds needs only
 * the plan of a scene and measures distances on it.
 */
using Content.Levels;
using Content.Monetisation;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>What could be wrong with offers: a window, a style or a stat that is named wrongly, a payment that would give nothing, a find in the way.</summary>
internal static class OfferChecks
{
    private const float FromWork = 3.5f, FromWay = 0.9f; // metres

    /// <summary>In a scene that is being played.</summary>
    public static void Look(World world, Faults faults)
    {
        var windows = world.Find<RvOfferUIClient>()!.WindowsConfig;
        foreach (var window in windows.Entries) LookAtStyles(window, windows, faults);
        foreach (var (name, count) in windows.Entries.CountBy(static window => window.PlacementName))
            if (count > 1) faults.Add(name, "is the record of two offer windows");
        var scheduled = world.Container.Get<RvOfferPopupSchedulerConfig>().Entries.Select(static entry => entry.WindowType).ToArray();
        if (scheduled.Contains(RvOfferWindowType.GemOffer)) faults.Add("scheduler", "the offer of gems would cover every screen");
        // Nobody waits for the answer of these, so their window has to bring its own product and
        // payment and must pass Sells.
        RvOfferWindowType[] unanswered =
        [
            .. scheduled,
            .. world.All<OfferOpenButton>().Select(static button => button.WindowType),
            .. world.All<TaskGatedRvOfferPopup>().Select(static popup => popup.WindowType),
            RvOfferWindowType.GemOffer,
        ];
        // A type that is in both lists is tried once, and still has to sell, because the test
        // below asks the first list.
        foreach (var type in unanswered.Concat(Answered(world)).Distinct())
        {
            if (windows.Find(type) is not { } window) faults.Add($"{type}", "is asked for, but has no window");
            else if (unanswered.Contains(type) && !Sells(window)) faults.Add(window.PlacementName, "nobody would grant what is paid for in it");
        }
    }

    /// <summary>Once every screen has been open, and has made its buttons.</summary>
    public static void LookAtVideos(World world, Faults faults)
    {
        var windows = world.Find<RvOfferUIClient>()!.WindowsConfig.Entries.Where(HasVideo).Select(static window => window.PlacementName);
        var buttons = world.All<RewardButtonUI>().Where(static button => button.Type == ButtonType.RV).Select(static button => button.PlacementName);
        // Union drops repeated names, so a placement that a window shares with a button is
        // reported once.
        foreach (var placement in windows.Union(buttons))
            if (VideoRewards.Find(placement) == null) faults.Add(placement, "its video does not say what it is watched for");
    }

    /// <summary>Their offers open to whoever walks into them, so none may lie on a way or where one works.</summary>
    public static void LookAtFinds(Scenery scenery, Faults faults)
    {
        foreach (var find in PickupsPart.Spots(scenery))
        {
            // Time is not compared here: a painted mark counts even if it is never there together
            // with the find.
            if (scenery.Marks.Find(mark => mark.IsPainted && Vector2.Distance(mark.At, find.At) < FromWork) is { } work)
                faults.Add(find.Where, $"the find is too near to {work.Place.Name}");
            if (scenery.Things.Find(thing => Vector2.Distance(thing.At, find.At) < FromWork && IsCleared(thing, find.During)) is { } heap)
                faults.Add(find.Where, $"who stands at the find clears the {heap.Piece} of {heap.Mission!.Name}");
            // Measured from the middle line, so a way 2 metres wide keeps finds 1.9 metres away
            // from it.
            if (scenery.Strokes.Exists(way => DistanceTo(way, find.At) < way.Width / 2 + FromWay)) faults.Add(find.Where, "the find lies on a way");
        }
    }

    /// <summary>
    /// A heap matters only if its mission runs while the find lies there. True also means that
    /// Mission is set, which the message in LookAtFinds relies on.
    /// </summary>
    private static bool IsCleared(Thing thing, During meanwhile) => thing.Mission is { } mission && meanwhile.Include(mission.Number);

    /// <summary>The windows whose answer somebody waits for, to grant the reward.</summary>
    private static IEnumerable<RvOfferWindowType> Answered(World world) =>
    [
        .. world.All<RvPlacementSpawnerBase>().Select(static spawner => spawner.RvPlacementPrefab.Build().Get<RvPlacement>().WindowType),
        RvOfferWindowType.Restore,
        RvOfferWindowType.VipClient,
    ];

    /// <summary>
    /// A product alone is not enough: the free and the paid set of buttons must each offer the
    /// payment.
    /// </summary>
    private static bool Sells(RvOfferPopupConfig window) =>
        window is { HandlerStrategy: PurchaseHandlerStrategy { ProductData: not null }, ButtonsConfig: { } buttons }
        && IsPayment(buttons.FreeButtonPrefabs)
        && IsPayment(buttons.PaidButtonPrefabs);

    /// <summary>
    /// Continue is dropped before the comparison, so a payment beside Continue passes. A payment
    /// beside a video fails, and so does Continue alone.
    /// </summary>
    private static bool IsPayment(IEnumerable<Template> buttons) =>
        buttons.Select(TypeOf).Where(static type => type != ButtonType.Continue).ToArray() is [ButtonType.Payment];

    /// <summary>
    /// Without a ButtonsConfig the left side is null, which counts as no video.
    /// </summary>
    private static bool HasVideo(RvOfferPopupConfig window) => window.ButtonsConfig?.PaidButtonPrefabs.Select(TypeOf).Contains(ButtonType.RV) == true;

    /// <summary>
    /// The type belongs to a component, so the template has to be built before it can be read.
    /// </summary>
    private static ButtonType TypeOf(Template button) => button.Build().Get<RewardButtonUI>().Type;

    private static void LookAtStyles(RvOfferPopupConfig window, RvOfferWindowsConfig libraries, Faults faults)
    {
        // The default style and empty names ask for nothing and are not looked up.
        if (window.PopupStyle != PopupStylePreset.Default) Need(libraries.BackgroundStylesLibrary.GetStyle(window.PopupStyle), $"style {window.PopupStyle}");
        if (window.TextZone.StyleName is not "" and var text) Need(libraries.TextZoneStylesLibrary.GetPreset(text), $"text style {text}");
        if (window.DiscountZone.StyleName is not "" and var sticker) Need(libraries.DiscountZoneStylesLibrary.GetPreset(sticker), $"discount style {sticker}");
        var stats = libraries.DownAreaPresets.GetPreset<StatBonusPreset>();
        // Without any preset for stats the lookup gives null each time, so every stat of the
        // window is reported.
        foreach (var (stat, _) in window.DownAreaConfig.StatBonuses) Need(stats?.GetStat(stat), $"stat {stat}");
        if (window.DownAreaConfig.Mode == DownAreaMode.ShowResources) Need(window.DownAreaProductData, "product for its lower area");

        void Need(object? found, string what)
        {
            if (found == null) faults.Add(window.PlacementName, $"there is no {what}");
        }
    }

    /// <summary>
    /// Pairs each point with the next and the last with itself: A, B, C gives AB, BC and CC. So a
    /// stroke of one point can be measured too, where Min would otherwise fail on an empty
    /// sequence. A stroke needs at least one point.
    /// </summary>
    private static float DistanceTo(Stroke stroke, Vector2 point) =>
        stroke.Points.Zip([.. stroke.Points.Skip(1), stroke.Points[^1]], (from, to) => Segments.Distance(from, to, point)).Min();
}
