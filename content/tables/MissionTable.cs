namespace Content.Tables;

/// <summary>All missions in their playing order, as missions.tsv tells them.</summary>
public static class MissionTable
{
    public static readonly Mission[] All = [.. Table.Read("missions.tsv").Select((row, index) => new Mission(row, index + 1))];

    private static readonly Dictionary<string, Mission> ByName = All.DistinctBy(mission => mission.Name).ToDictionary(mission => mission.Name);

    /// <summary>By the end of its id.</summary>
    public static Mission? Find(string name) => ByName.GetValueOrDefault(name);

    /// <summary>By a name that stands in the code. A wrong one is an error.</summary>
    public static Mission Named(string name) => Find(name) ?? throw new KeyNotFoundException($"there is no mission {name}");

    /// <summary>By a name that stands in a table. A wrong one is an error in that line.</summary>
    public static Mission Named(string name, TableLine where) => Find(name) ?? throw where.Wrong($"there is no mission \"{name}\"");

    /// <summary>That with this name, or else all whose ids end like that.</summary>
    public static Mission[] Ending(string end) => Find(end) is { } named
        ? [named]
        : Array.FindAll(All, mission => mission.Id.EndsWith(end, StringComparison.Ordinal));

    public static Mission? After(Mission mission) => mission.Number < All.Length ? All[mission.Number] : null;

    /// <summary>The mission at whose end the player gets that.</summary>
    public static Mission Giving(GiftKind kind, string name) =>
        Array.Find(All, mission => mission.Gifts.Contains(new(kind, name))) ?? throw new FormatException($"missions.tsv: nothing gives \"{kind} {name}\"");
}
