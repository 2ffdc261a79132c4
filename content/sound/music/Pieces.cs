namespace Content.Sounds;

/// <summary>One piece for each scene, and one for the party.</summary>
public static class Pieces
{
    public static readonly Dictionary<string, Func<Song>> All = new()
    {
        ["ranch"] = RanchMorning.Write,
        ["forest"] = DeepForest.Write,
        ["stables"] = StableEvening.Write,
        ["garden"] = GardenGames.Write,
        ["party"] = PartyJig.Write,
    };
}
