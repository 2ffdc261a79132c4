namespace Content.Tables;

/// <summary>Some missions in a row that cannot be played yet, as to_come.tsv lists them. The story is told up to the first of them.</summary>
public sealed record ToCome(Mission First, Mission Last, string What)
{
    public static readonly ToCome[] All = [.. Table.Read("to_come.tsv")
        .Select(cells => new ToCome(Find(cells[0]), Find(cells[1] == "" ? cells[0] : cells[1]), cells[2]))];

    public bool Includes(Mission mission) => mission.Number >= First.Number && mission.Number <= Last.Number;

    private static Mission Find(string name) => MissionTable.Find(name) ?? throw new KeyNotFoundException($"to_come.tsv: there is no mission {name}.");
}
