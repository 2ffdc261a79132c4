namespace Content.Tables;

/// <summary>One line of the table of missions.</summary>
public sealed record Mission(
    int Number, string Id, string Scene, string Kind, int Amount, string Target, string Price, string[] Opens, string Sentence, int ToolLevel, int Stars)
{
    /// <summary>The camera looks there when it starts.</summary>
    public bool HasCameraHint { get; init; }

    /// <summary>What the player is taught on the way, in order.</summary>
    public string[] Lessons { get; init; } = [];

    /// <summary>What the scenes call it: the end of its id.</summary>
    public string Name => Id[(Id.IndexOf("OBJ_") is >= 0 and var start ? start + 4 : 0)..];

    /// <summary>The mission whose end makes this one's price appear.</summary>
    public Mission Opener => Array.Find(MissionTable.All, mission => mission.Opens.Contains($"price: {Target}"))
        ?? throw new KeyNotFoundException($"no mission opens the price of {Name}");
}
