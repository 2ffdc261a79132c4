using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>All that the builder of a place is told. Spots are seen from the place; guests come to its front, at +z.</summary>
/// <param name="Object">Stands where the place does, and bears its name.</param>
/// <param name="Id">Under which it tells what it earns.</param>
/// <param name="Money">What guests pay with.</param>
/// <param name="Income">How much, level by level.</param>
public sealed record Site(SceneObject Object, string Id, CurrencyData Money, params IReadOnlyList<IncomeUpgrade> Income)
{
    private readonly PlaceRow? _row;

    public string Name { get => field ?? Object.Name; init; }

    /// <summary>For whoever lets guests pay here.</summary>
    public IReadOnlyList<IncomeUpgrade> Price => Income.Count > 0 ? Income : throw Lacks("coins");

    /// <summary>Whom they pay for: who leaves on horseback, for the horse.</summary>
    public string Served => _row?.LeadsTo.Any(static next => next.Kind == PlaceKind.HorseExit) == true ? "horse" : "guest";

    /// <summary>Its guests come for the player himself, since nobody can be hired for all that they need. So they pay best.</summary>
    public bool IsPlayersOwn => _row is { Coins.Length: > 0 } && !HelperRow.CoverAll(_row, isServed: Spots.ContainsKey(MarkKind.Stand));

    /// <summary>Nobody can be hired to stand there.</summary>
    public bool IsServedByPlayer => _row != null && Spots.ContainsKey(MarkKind.Stand) && !HelperRow.Covers(HelperKind.Register, _row);

    /// <summary>The record of the pile.</summary>
    public string PileId => RecordKeys.Pile(Id);

    /// <summary>What is brought here.</summary>
    public Ware Ware { get => field ?? throw Lacks("a ware"); init; }

    /// <summary>This place for whoever brings what its guests wish for as well, if there is that. It has a counter of its own.</summary>
    public Site? Second { get; init; }

    /// <summary>For whoever lets guests choose.</summary>
    internal Wishes Wishes { get => field ?? throw Lacks("a second ware"); init; }

    /// <summary>What is fetched here.</summary>
    public Ware Product { get => field ?? throw Lacks("a product"); init; }

    /// <summary>What the rider calls it, if it has a name.</summary>
    public string KnownAs => _row?.KnownAs ?? "";

    /// <summary>The areas that the plan gives it, by their kinds.</summary>
    public IReadOnlyDictionary<MarkKind, Vector3> Spots { get; init; } = new Dictionary<MarkKind, Vector3>();

    /// <summary>Where whoever works here stands.</summary>
    public Vector3 Behind => Spot(MarkKind.Stand);

    /// <summary>Where goods are brought to.</summary>
    public Vector3 Delivery => Spot(MarkKind.Drop);

    /// <summary>What that area hangs below: it may open later than the place.</summary>
    public SceneObject Counter { get => field ?? Object; init; }

    /// <summary>Where goods are fetched.</summary>
    public Vector3 Pickup => Spot(MarkKind.Take);

    /// <summary>Its line in the table.</summary>
    internal PlaceRow Row { get => _row ?? throw Lacks("a line in the table"); init => _row = value; }

    /// <summary>For what else a builder needs: sounds, the kit, the plan.</summary>
    internal SceneInMaking Scene { get => field ?? throw Lacks("a scene"); init; }

    /// <summary>What its payments build. It can be asked for in the links of the scene, not before.</summary>
    internal PlaceBuilder Builder =>
        Scene.Root.All<PlaceBuilder>().Find(one => one.UniqueID == RecordKeys.Builder(Scene.Level, Name)) ?? throw Lacks("a price");

    /// <summary>Nobody can be hired to bring that.</summary>
    public bool IsBroughtByPlayer(WareRow ware) => _row != null && !HelperRow.Covers(HelperKind.Carrier, _row, ware);

    /// <summary>Shows a piece of the kit.</summary>
    internal View View(string piece, bool castsShadow = true) => new(Scene.Kit.Pieces[piece]) { CastsShadow = castsShadow };

    private Vector3 Spot(MarkKind kind) => Spots.TryGetValue(kind, out var spot) ? spot : throw Lacks($"a \"{kind.Word}\" in the plan of its scene");

    private FormatException Lacks(string what) => new($"{_row?.Line.Where ?? Id}: {Name} needs {what}");
}
