using Content.Art;
using Content.Art.Pieces;
using Content.Art.Shapes;

namespace Content.Templates;

/// <summary>What shows the way: a line on the ground and an arrow over the goal.</summary>
public static class Guides
{
    public static Template Line { get; } = new("Way", way =>
        way.Add(new ShyLine(way.Add(new GroundLine { Width = 0.62f, Color = Color.Hex(0xFFCB45) }))));

    /// <summary>The line's.</summary>
    public static PathRendererSettings Way { get; } = new()
    {
        StopDistance = 0,
        HeightOffset = 0.22f,
        ComplexPointSearchRadius = 1.5f,
        DirectPathDistanceOffset = 2,
    };

    public static Template Arrow { get; } = new("Arrow", arrow =>
    {
        var shape = arrow.AddChild("Shape").With(new View(Pointing) { CastsShadow = false });
        var coin = shape.AddChild("Coin", new(0, CoinHeight, 0)).With(new View(Coin) { CastsShadow = false });
        arrow.Add(new ShyArrow(shape, coin, arrow.Add(new PointerAim())));
    });

    /// <summary>Close above the goal, so that it is clear which spot is meant. Each hop ends where it began.</summary>
    public static PointerRendererSettings Hover { get; } = new(new(0, 0.9f, 0), new(0, 0.3f, 0), 0.9f, new Curve((0, 0), (0.5f, 1), (1, 0)));

    private const float Edge = 0.09f;
    private const float CoinHeight = 1.12f;

    /// <summary>From its tip, where it begins, to its other end.</summary>
    public const float ArrowLength = 1.2f + 2.5f * Edge;

    /// <summary>It shines, since one follows it at the party, too, when the sun has gone.</summary>
    private static Mesh Pointing { get; } = new MeshBuilder().Put(static arrow => arrow
        .Put(static edge => edge.Plate(Palette.Walnut, 0.1, 0.04, Outline(Edge)), z: 0.06)
        .Shining(static face => face.Plate(Palette.Gold, 0.2, 0.06, Outline(0))), y: 1.5 * Edge).Build("arrow");

    /// <summary>On its front while it leads to coins, whatever the mission speaks of.</summary>
    private static Mesh Coin { get; } = new MeshBuilder().Put(static coin => coin
        .Put(static edge => edge.Turn(Palette.Walnut, 20, 0, (0.4, 0), (0.4, 0.05), (0, 0.05)), pitch: 90)
        .Shining(static face => face.Put(Parts.Coin, z: 0.04, scale: 0.66)), z: -0.12, yaw: 180).Build("arrow-coin");

    /// <summary>Downwards, with so much of an edge around it.</summary>
    private static (double X, double Y)[] Outline(double edge) =>
    [
        (0, -edge * 1.5), (-0.62 - edge * 1.6, 0.62 + edge * 0.6), (-0.24 - edge, 0.62 + edge), (-0.24 - edge, 1.2 + edge),
        (0.24 + edge, 1.2 + edge), (0.24 + edge, 0.62 + edge), (0.62 + edge * 1.6, 0.62 + edge * 0.6),
    ];
}
