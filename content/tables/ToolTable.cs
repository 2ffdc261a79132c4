using Content.Art;
using Content.Interface;

namespace Content.Tables;

/// <summary>What the axe does and how it looks at each level.</summary>
public static class ToolTable
{
    public const int Levels = 25, Shapes = 5, LevelsOfShape = Levels / Shapes;

    private static readonly string[] Names = ["Stone axe", "Copper axe", "Iron axe", "Golden axe", "Crystal axe"];

    public static DemolitionToolConfig Damage { get; } = new()
    {
        BaseDamage = 10,
        ScaleFactor = 5,
        BaseCriticalChance = 5,
        CriticalChanceScaleFactor = 2,
        CriticalChanceMaxLimit = 25,
        BaseCriticalIncrease = 150,
        CriticalIncreaseScaleFactor = 10,
        CriticalIncreaseMaxLimit = 250,
    };

    /// <summary>What a plain blow does at a level.</summary>
    public static int BlowAt(int level) => (int)(Damage.BaseDamage + Damage.ScaleFactor * (level - 1));

    public static string NameAt(int level) => Names[ShapeAt(level)];

    /// <summary>A new shape every five levels; and the sparkling one of the boost.</summary>
    public static DemolitionToolVisualConfig Looks(Kit kit) => new(
    [
        .. Enumerable.Range(1, Levels).Select(level => new VisualLevel
        {
            Level = level,
            Icon = Axes.Of(ShapeAt(level)),
            Mesh = kit.Pieces[$"tool_axe_{ShapeAt(level) + 1}"],
        }),
        SparklingTool.Look(kit),
    ]);

    private static int ShapeAt(int level) => Math.Min((level - 1) / LevelsOfShape, Shapes - 1);
}
