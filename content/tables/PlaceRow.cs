using Content.Interface;

namespace Content.Tables;

/// <summary>One line of places.tsv: what a place is.</summary>
public sealed class PlaceRow(TableLine row)
{
    public static readonly PlaceRow[] All = [.. Table.Read("places.tsv").Select(row => new PlaceRow(row))];

    private static readonly string[] Turns = ["first", "second", "third"];

    public TableLine Line { get; } = row;
    public LevelEnum Scene { get; } = row.Kind<LevelEnum>("scene");
    public string Name { get; } = row["place"];
    public PlaceKind Kind { get; } = row.Kind<PlaceKind>("kind");

    /// <summary>What anybody calls such a place: "hair salon".</summary>
    public string Called => string.Concat(Kind.ToString().Select(static letter => char.IsUpper(letter) ? $" {letter}" : $"{letter}")).Trim().ToLowerInvariant();

    /// <summary>What anybody calls it where there are more of them: "second hair salon".</summary>
    public string CalledInTurn => $"{Turns[All.TakeWhile(one => one != this).Count(one => one.Scene == Scene && one.Kind == Kind)]} {Called}";

    /// <summary>What is brought there. Where there are two, guests wish for one or the other.</summary>
    public WareRow[] Wares { get; } = [.. row.List("ware").Select(name => WareRow.Named(name, row))];

    /// <summary>The first of them, with which the place opens.</summary>
    public WareRow? Ware => Wares is [var first, ..] ? first : null;

    /// <summary>What is fetched there.</summary>
    public WareRow? Product { get; } = row.Has("product") ? WareRow.Named(row["product"], row) : null;

    /// <summary>What the rider calls it who needs that.</summary>
    public string KnownAs { get; } =
        !row.Has("product") || row.Has("known as") ? row["known as"] : throw row.Wrong("what gives out goods needs a name by which it is known");

    /// <summary>The picture that says what it is about: the same on the ground and in the panel, for those who read nothing.</summary>
    public Icon Emblem { get; } = row.Has("emblem") ? row.Kind<Icon>("emblem") : Icon.Tools;

    /// <summary>What each guest pays, level by level.</summary>
    public int[] Coins { get; } = [.. row.List("coins", '/').Select(row.ToNumber)];

    /// <summary>Where its guests go on.</summary>
    public PlaceRow[] LeadsTo => [.. Line.List("leads to").Select(name => Named(Scene, name, Line))];

    /// <summary>Under which it tells what it earns.</summary>
    public string Id => RecordKeys.Place(Scene, Name);

    public static IEnumerable<PlaceRow> Earning => All.Where(place => place.Coins.Length > 0);

    public static PlaceRow? Find(LevelEnum scene, string name) => Array.Find(All, place => place.Scene == scene && place.Name == name);

    /// <summary>By a name that stands in a table. A wrong one is an error in that line.</summary>
    public static PlaceRow Named(LevelEnum scene, string name, TableLine where) => Find(scene, name) ?? throw where.Wrong($"{scene} has no place \"{name}\"");
}
