namespace Content.Tables;

/// <summary>The keys under which the things of a scene are stored. Players have records under them, so none of them ever changes.</summary>
public static class RecordKeys
{
    /// <summary>The missions that are done.</summary>
    public const string Story = "story";

    private static HashSet<string> MissionIds => field ??= [.. MissionTable.All.Select(static mission => mission.Id)];

    /// <summary>What a place earns, or who was hired there.</summary>
    public static string Place(LevelEnum scene, string place) => $"{scene}_{place}".ToLowerInvariant();

    /// <summary>How far a place is built.</summary>
    public static string Builder(LevelEnum scene, string place) => $"{Place(scene, place)}_builder";

    /// <summary>Whether the key has turned in the doors of a place.</summary>
    public static string Unlocked(LevelEnum scene, string place) => $"{Place(scene, place)}_unlocked";

    /// <summary>The coins that lie at a place.</summary>
    public static string Pile(string placeKey) => $"{placeKey}_income";

    /// <summary>The goods that have been brought there.</summary>
    public static string Stock(string placeKey) => $"{placeKey}_stock";

    /// <summary>What a machine has made of them.</summary>
    public static string Product(string placeKey) => $"{placeKey}_product";

    public static string Planks(string saw) => $"{saw}_planks";

    public static string WoodPile(string saw) => $"{saw}_wood";

    public static string Chest(string place) => $"{place}_chest";

    /// <summary>What grows back in a scene, as one group.</summary>
    public static string Grove(string plan) => $"{plan}_grove";

    /// <summary>One thing to clear away, by its position in its group. Where groups are numbered themselves, its key must not be one of theirs.</summary>
    public static string Breakable(string group, int index) => MissionIds.Contains($"{group}_1") ? $"{group}_thing_{index + 1}" : $"{group}_{index + 1}";

    /// <summary>Whether the fences are gone that stood in the way until that mission was done.</summary>
    public static string Barrier(string mission) => $"{mission}_barrier";

    /// <summary>When the groups of a scene grow back.</summary>
    public static string Regrowth(LevelEnum scene) => $"{scene}:breakables";
}
