namespace Content.Tables;

/// <summary>One line of helpers.tsv: who is hired at a place, and what he does.</summary>
public sealed class HelperRow
{
    public const int UsualArmful = 4;

    public static readonly HelperRow[] All = [.. Table.Read("helpers.tsv").Select(row => new HelperRow(row))];

    public HelperRow(TableLine row)
    {
        Line = row;
        Place = row["place"];
        Sentence = row["sentence"];
        Scene = row.Kind<LevelEnum>("scene");
        Kind = row.Kind<HelperKind>("kind");
        Wares = [.. row.List("wares").Select(name => WareRow.Named(name, row))];
        Armful = row.Has("armful") ? row.Number("armful") : UsualArmful;
        Sources = [.. row.List("from").Select(name => PlaceRow.Named(Scene, name, row))];
        Can = row.Has("can") ? PlaceRow.Named(Scene, row["can"], row) : null;
        WorkPlaces = [.. row.List("works at").Select(name => PlaceRow.Named(Scene, name, row))];
    }

    public TableLine Line { get; }
    public LevelEnum Scene { get; }
    public string Place { get; }
    public HelperKind Kind { get; }
    public WareRow[] Wares { get; }

    /// <summary>How many he carries at once.</summary>
    public int Armful { get; }

    /// <summary>Where he fetches his wares, or the pump that he works.</summary>
    public PlaceRow[] Sources { get; }

    /// <summary>Where he throws away what no shelf takes any more. Without one he keeps it until it is needed.</summary>
    public PlaceRow? Can { get; }

    /// <summary>What he looks after. A carrier serves the first one that has room.</summary>
    public PlaceRow[] WorkPlaces { get; }

    /// <summary>What his card says of him.</summary>
    public string Sentence { get; }

    /// <summary>It is of the same kind as those that he looks after.</summary>
    public bool IsBesideHis(PlaceRow place) =>
        place.Scene == Scene && !WorkPlaces.Contains(place) && Array.Exists(WorkPlaces, his => his.Kind == place.Kind);

    /// <summary>Somebody can be hired who does that there.</summary>
    /// <param name="kind">His trade.</param>
    /// <param name="place">Where.</param>
    /// <param name="ware">What he brings.</param>
    public static bool Covers(HelperKind kind, PlaceRow place, WareRow? ware = null) =>
        Array.Exists(All, helper => helper.Kind == kind && helper.WorkPlaces.Contains(place) && (ware == null || helper.Wares.Contains(ware)));

    /// <summary>Helpers can do all that the guests of a place need.</summary>
    public static bool CoverAll(PlaceRow place, bool isServed) =>
        (!isServed || Covers(HelperKind.Register, place)) && Array.TrueForAll(place.Wares, ware => Covers(HelperKind.Carrier, place, ware));

    public static HelperRow? Find(LevelEnum scene, string place) => Array.Find(All, helper => helper.Scene == scene && helper.Place == place);
}
