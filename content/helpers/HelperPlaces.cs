using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Helpers;

/// <summary>Leads from the kind of a helper to the people who do that, and to the file that builds them.</summary>
internal static class HelperPlaces
{
    private static readonly Dictionary<HelperKind, (string[] People, Func<Job, AssistantSpawner> Build)> Trades = new()
    {
        [HelperKind.Register] = (["Till", "Clerk"], RegisterHelper.Build),
        [HelperKind.Carrier] = (["Carrier", "Porter", "Runner", "Picker"], CarrierHelper.Build),
        [HelperKind.Pump] = (["Pump"], PumpHelper.Build),
        [HelperKind.Tool] = (["Tool"], ToolHelper.Build),
    };

    public static bool Has(HelperKind kind) => Trades.ContainsKey(kind);

    /// <summary>Where he rests: where the plan has somebody stand, or else on the spot of his price.</summary>
    public static Vector3 HomeOf(Place place, Scenery scenery) =>
        scenery.Things.Find(thing => thing.Piece == SceneryStage.Person && thing.Place == place)?.Position ?? place.Position;

    /// <summary>Sets up the place behind a price.</summary>
    public static AssistantSpawner Build(SceneObject home, HelperRow helper, Mark price, SceneInMaking scene)
    {
        var (crew, build) = Trades.TryGetValue(helper.Kind, out var trade) ? trade : throw helper.Line.Wrong($"nothing builds a {helper.Kind}");
        var figure = crew[HelperRow.All.TakeWhile(one => one != helper).Count(one => one.Kind == helper.Kind) % crew.Length]; // in turn, so faces are new
        var people = scene.Kit.People;
        home.LocalPosition = HomeOf(price.Place, scene.Scenery);
        home.Yaw = price.Place.Yaw;
        var spawner = build(new(home, RecordKeys.Place(scene.Level, helper.Place), people.Template(figure), people.Template($"Star{figure}"))
        {
            Name = crew[0],
            Stars = price.Missions[0].Stars,
            FirstTimes = new(scene),
            Sentence = helper.Sentence,
            Wares = [.. helper.Wares.Select(ware => ware.Name)],
            Armful = helper.Armful,
            Sources = [.. scene.Places.Sites(helper.Sources).Select(site => site.Object)],
            Can = helper.Can == null ? null : scene.Places.Sites([helper.Can]).Single().Object.Get<TrashCan>(),
            WorkPlaces = [.. scene.Places.Sites(helper.WorkPlaces).Select(site => site.Object)],
            LeftToPlayer = [.. scene.Places.Sites(PlaceRow.All.Where(helper.IsBesideHis)).Where(static site => site.IsPlayersOwn)],
            Customers = [.. scene.Places.Sites(PlaceRow.All.Where(place => place.Ware != null && helper.WorkPlaces.Any(work => work.Product == place.Ware)))],
        });
        Newcomer.Expect(spawner);
        return spawner;
    }
}
