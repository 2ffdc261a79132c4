using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>
/// What the player, the helpers and the guests use in a scene: all that the table of places has for it. Each opens with the payment
/// or the mission that the plan of the scene names.
/// </summary>
internal sealed class UsedPlaces
{
    private readonly SceneInMaking _scene;
    private readonly Dictionary<PlaceRow, Site> _sites = [];
    private readonly Dictionary<int, List<SceneObject>> _paid = [];
    private readonly List<(During, SceneObject)> _others = [];
    private readonly Dictionary<PlaceRow, Wishes> _wishes;

    public UsedPlaces(SceneObject root, SceneInMaking scene)
    {
        Root = root;
        _scene = scene;
        Wares = new(scene.Kit.Pieces);
        _wishes = Wishes.In(scene, root, Wares);
        foreach (var row in PlaceRow.All)
            if (row.Scene == scene.Level) PlaceBuilders.Of(row)(_sites[row] = Survey(row));
        foreach (var (row, site) in _sites) site.Object.Find<ActorInteractablePlace>()?.NextDestinations.AddRange(Visited(row.LeadsTo));
        var roads = from one in _sites from next in Sites(one.Key.LeadsTo) select (From: one.Value, To: next);
        foreach (var road in roads.GroupBy(static road => road.To, static road => road.From)) HeldUpBefore.Tell(road.Key, road);
        foreach (var site in _sites.Values)
        {
            ComesFirst.Tell(site);
            ShowsGuest.Tell(site);
        }
        root.Add(new OpensWithMissions(_others));
    }

    /// <summary>Everything hangs below it.</summary>
    public SceneObject Root { get; }

    public Wares Wares { get; }

    /// <summary>All of a kind, in the order of the table.</summary>
    public IEnumerable<Site> OfKind(PlaceKind kind) => _sites.Where(one => one.Key.Kind == kind).Select(one => one.Value);

    /// <summary>Those of these places that are in this scene.</summary>
    public IEnumerable<Site> Sites(IEnumerable<PlaceRow> rows) => rows.Select(_sites.GetValueOrDefault).OfType<Site>();

    /// <summary>The goals of guests at those of these places that are in this scene.</summary>
    public IEnumerable<ActorInteractablePlace> Visited(IEnumerable<PlaceRow> rows) => Sites(rows).Select(site =>
        site.Object.Find<ActorInteractablePlace>() ?? throw site.Row.Line.Wrong($"guests are led to {site.Name}, which serves none"));

    /// <summary>What opens, and what follows the level, as the payments for a place are made.</summary>
    public IEnumerable<IUpgradableObject> With(IEnumerable<int> payments)
    {
        foreach (var (level, payment) in payments.Index())
            foreach (var opened in _paid.GetValueOrDefault(payment, []))
            {
                yield return new OpensWithPlace(opened, level + 1);
                foreach (var follower in opened.All<IUpgradableObject>()) yield return follower;
            }
    }

    private Site Survey(PlaceRow row)
    {
        var scenery = _scene.Scenery;
        var place = scenery.Places.Find(place => place.Name == row.Name) ?? throw row.Line.Wrong($"{scenery.Name}.txt has no place \"{row.Name}\"");
        var marks = scenery.Marks.FindAll(mark => mark.Place == place && mark.IsUsed);
        var income = row.Coins.Select((coins, i) => new IncomeUpgrade(i + 1, coins));
        var one = Put(place, marks is [var first, ..] ? first.During : During.Always);
        var site = new Site(one, row.Id, _scene.Currencies.GetResourceData(CurrencyType.Money)!, [.. income])
        {
            Row = row,
            Scene = _scene,
            Ware = row.Ware == null ? null! : Wares[row.Ware],
            Product = row.Product == null ? null! : Wares[row.Product],
            Counter = CounterOf(one, marks)!,
            Spots = marks.DistinctBy(mark => mark.Kind).ToDictionary(mark => mark.Kind, mark => mark.FromPlace),
        };
        if (!_wishes.TryGetValue(row, out var wishes)) return site;
        site = site with { Wishes = wishes };
        return site with { Second = SecondOf(site, marks) };
    }

    /// <summary>It opens when the plan says, so that the place has taught its first ware by then.</summary>
    private Site SecondOf(Site site, List<Mark> marks)
    {
        var ware = site.Row.Wares[1];
        var drop = marks.Find(mark => mark.Kind == MarkKind.Drop && mark.What == ware.Name)
            ?? throw site.Row.Line.Wrong($"the plan has no drop for {ware.Name}");
        var counter = site.Object.AddChild($"Counter for {ware.Name}").Off();
        _others.Add((drop.During, counter));
        return site with
        {
            Id = $"{site.Id}_{ware.Name}",
            Name = $"{site.Name}_{ware.Name}",
            Ware = Wares[ware],
            Counter = counter,
            Spots = new Dictionary<MarkKind, Vector3>(site.Spots) { [MarkKind.Drop] = drop.FromPlace },
        };
    }

    /// <summary>A place that swallowed the goods before the rider has been sent for them would send him twice.</summary>
    private SceneObject? CounterOf(SceneObject place, List<Mark> marks)
    {
        var bringing = marks.SelectMany(static mark => mark.Missions).FirstOrDefault(static mission => mission.Kind == MissionKind.BringItems);
        if (bringing == null || MissionTable.All[bringing.Number - 2] is not { Kind: MissionKind.TakeItems } fetching) return null;
        var counter = place.AddChild("Counter").Off();
        _others.Add((During.Always with { After = fetching.Number }, counter));
        return counter;
    }

    private SceneObject Put(Place place, During during)
    {
        var one = place.AddTo(Root).With(_scene.Landmark(place));
        if (during == During.Always) return one;
        one.Active = false;
        if (during.After > 0 && MissionTable.All[during.After - 1].IsPayment)
        {
            if (!_paid.TryGetValue(during.After, out var opened)) _paid.Add(during.After, opened = []);
            opened.Add(one);
        }
        else _others.Add((during, one));
        return one;
    }
}
