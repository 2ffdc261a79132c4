/*
 * Looks up, by a place's kind, the delegate that furnishes its site. Nothing is built by the
 * lookup itself: the caller gets an action and runs it on a Site. The table is filled once and
 * only read after that, so a new kind needs its entry here before Of can serve it.
 */
using Content.Guests;
using Content.Tables;

namespace Content.Places;

/// <summary>Leads from the kind of a place to the file that builds it.</summary>
internal static class PlaceBuilders
{
    /// <summary>
    /// Lambdas stand where a builder wants the scene object instead of the site, or where its
    /// result is passed on, as Stand's is to SoldBows.
    /// </summary>
    private static readonly Dictionary<PlaceKind, Action<Site>> All = new()
    {
        [PlaceKind.Building] = Nothing,
        [PlaceKind.Entrance] = Nothing, // its streams of guests come with the guests
        [PlaceKind.Exit] = site => WayOut.Build(site.Object),
        [PlaceKind.Till] = Till.Build,
        [PlaceKind.Stand] = static site => SoldBows.Announce(site, Stand.Build(site)),
        [PlaceKind.Shop] = Shop.Build,
        [PlaceKind.Washroom] = Washroom.Build,
        [PlaceKind.Source] = Source.Build,
        [PlaceKind.Store] = Store.Build,
        [PlaceKind.HayPress] = HayPress.Build,
        [PlaceKind.FoalPen] = FoalPen.Build,
        [PlaceKind.Anvil] = Anvil.Build,
        [PlaceKind.FruitMill] = FruitMill.Build,
        [PlaceKind.ShoeingPlace] = ShoeingPlace.Build,
        [PlaceKind.FruitBar] = FruitBar.Build,
        [PlaceKind.HairSalon] = HairSalon.Build,
        [PlaceKind.BowStand] = BowStand.Build,
        [PlaceKind.WarmPool] = WarmPool.Build,
        [PlaceKind.SunTerrace] = SunTerrace.Build,
        [PlaceKind.Trash] = Trash.Build,
        [PlaceKind.HorseEntrance] = Nothing,
        [PlaceKind.HorseExit] = site => WayOut.Build(site.Object),
        [PlaceKind.YardGate] = YardGate.Build,
        [PlaceKind.RedCarpet] = RedCarpet.Build,
        [PlaceKind.WashingPlace] = WashingPlace.Build,
        [PlaceKind.Feeder] = Feeder.Build,
        [PlaceKind.Trough] = Trough.Build,
        [PlaceKind.WaterPump] = YardPump.Build,
        [PlaceKind.BarnPump] = BarnPump.Build,
        [PlaceKind.ToolBench] = ToolBench.Build,
    };

    /// <summary>
    /// True also for kinds mapped to Nothing, such as Building.
    /// </summary>
    public static bool Has(PlaceKind kind) => All.ContainsKey(kind);

    /// <summary>
    /// A missing kind yields null, which becomes an error raised through the row's own line.
    /// </summary>
    public static Action<Site> Of(PlaceRow place) => All.GetValueOrDefault(place.Kind) ?? throw place.Line.Wrong($"nothing builds a {place.Kind}");

    /// <summary>
    /// Keeps a kind that needs no building here from failing in Of.
    /// </summary>
    private static void Nothing(Site site) { }
}
