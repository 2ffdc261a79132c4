namespace Content.Tables;

/// <summary>What is not built yet, as to_come.tsv lists it: some missions in a row, or some places and helpers of a scene.</summary>
public sealed class ToCome(TableLine row)
{
    public static readonly ToCome[] All = [.. Table.Read("to_come.tsv").Select(row => new ToCome(row))];

    private readonly Mission? _first = row.Has("first") ? MissionTable.Named(row["first"], row) : null;
    private readonly Mission? _last = row.Has("last") ? MissionTable.Named(row["last"], row) : null;

    public TableLine Line { get; } = row;
    public LevelEnum? Scene { get; } = row.Has("places") ? row.Kind<LevelEnum>("scene") : null;
    public string[] Places { get; } = row.List("places");

    /// <summary>The line that lists a mission. The story is told up to the first one that has any.</summary>
    public static ToCome? Of(Mission mission) =>
        Array.Find(All, part => mission.Number >= part._first?.Number && mission.Number <= (part._last ?? part._first).Number);

    /// <summary>The line that lists a place or a helper.</summary>
    public static ToCome? Of(LevelEnum scene, string place) => Array.Find(All, part => part.Scene == scene && part.Places.Contains(place));
}
