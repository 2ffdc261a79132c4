using Content.Guests;
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>
/// What the player, the helpers and the guests use in a scene: sources, shelves, tills, stands. Each opens with the payment or
/// the mission that the plan of the scene names.
/// </summary>
internal sealed class UsedPlaces
{
    private readonly Scenery _scenery;
    private readonly Wares _wares;
    private readonly CurrencyData _money;
    private readonly Dictionary<int, List<SceneObject>> _paid = [];
    private readonly List<(During, SceneObject)> _others = [];
    private readonly Dictionary<string, ActorInteractablePlace> _served = [];

    public UsedPlaces(SceneObject root, Scenery scenery, Wares wares, CurrencyData money)
    {
        (Root, _scenery, _wares, _money) = (root, scenery, wares, money);
        foreach (var earner in Earner.All)
            if (earner.Scene.Equals(scenery.Name, StringComparison.OrdinalIgnoreCase)) Serve(earner);
        foreach (var mark in scenery.Marks)
            if (mark.Kind == "take" && Wares.Has(mark.What)) Source.Build(Put(mark.Place, mark.During), mark.Place.Name, wares[mark.What], From(mark));
        foreach (var mark in scenery.Marks)
            if (mark.Kind == "drop" && Wares.Has(mark.What) && !_served.ContainsKey(mark.Place.Name)) Store(mark);
        root.Add(new OpensWithMissions(_others));
    }

    /// <summary>Everything hangs below it.</summary>
    public SceneObject Root { get; }

    /// <summary>Where guests come first.</summary>
    public ActorInteractablePlace[] Tills => [.. _served.Where(static place => IsTill(place.Key)).Select(static place => place.Value)];

    /// <summary>Where guests can be served, by the names of the places.</summary>
    public IReadOnlyDictionary<string, ActorInteractablePlace> Served => _served;

    /// <summary>What opens, and what earns more, as the payments for a place are made.</summary>
    public IEnumerable<IUpgradableObject> With(IEnumerable<int> payments)
    {
        foreach (var (level, payment) in payments.Index())
            foreach (var opened in _paid.GetValueOrDefault(payment, []))
            {
                yield return new OpensWithPlace(opened, level + 1);
                foreach (var earning in opened.All<AddIncomeInteractionBehavior>()) yield return earning;
            }
    }

    private void Serve(Earner earner)
    {
        var marks = _scenery.Marks.FindAll(mark => mark.Place.Name == earner.Place);
        var (stand, drop) = (marks.Find(mark => mark.Kind == "stand"), marks.Find(mark => mark.Kind == "drop"));
        if ((stand ?? drop) is not { } first || drop != null && !Wares.Has(drop.What)) return;
        Func<Site, ActorInteractablePlace>? build = earner.Place switch
        {
            var name when IsTill(name) => Till.Build,
            "toilets" => site => Washroom.Build(site, _wares[drop!.What]),
            "saddle_stand" => site => Shop.Build(site, _wares[drop!.What]),
            "soda_stand" or ['c', 'h', 'i', 'p', 's', ..] => site => Stand.Build(site, _wares[drop!.What]),
            _ => null, // guests on horseback come there
        };
        if (build == null) return;
        var site = new Site(
            Put(first.Place, first.During),
            earner.Id,
            _money,
            [.. earner.Coins.Select((coins, i) => new IncomeUpgrade(i + 1, coins))])
        { PileId = earner.Pile };
        if (stand != null) site = site with { Behind = From(stand) };
        if (drop != null) site = site with { Delivery = From(drop) };
        _served.Add(earner.Place, build(site));
    }

    private static bool IsTill(string place) => place.StartsWith("cassa", StringComparison.Ordinal);

    /// <summary>A shelf at which nobody is served.</summary>
    private void Store(Mark mark)
    {
        var place = Put(mark.Place, mark.During);
        Handover.Delivery(new(place, mark.Place.Name, _money) { Delivery = From(mark) }, _wares[mark.What], From(mark) + new Vector3(0, 0, 1.2f));
    }

    private SceneObject Put(Place place, During during)
    {
        var one = Root.AddChild(place.Name);
        (one.LocalPosition, one.Yaw, one.Active) = (new(place.X, 0, place.Z), place.Yaw, false);
        if (during.After > 0 && MissionTable.All[during.After - 1].Price != "")
        {
            if (!_paid.TryGetValue(during.After, out var opened)) _paid.Add(during.After, opened = []);
            opened.Add(one);
        }
        else _others.Add((during, one));
        return one;
    }

    /// <summary>A mark as seen from its place.</summary>
    private static Vector3 From(Mark mark)
    {
        var way = new Vector3(mark.X - mark.Place.X, 0, mark.Z - mark.Place.Z);
        return Vector3.Transform(way, Angles.Turn(0, -mark.Place.Yaw, 0));
    }
}
