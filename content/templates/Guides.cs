using Content.Art;
using Content.Art.Shapes;

namespace Content.Templates;

/// <summary>What shows the way: a line on the ground and an arrow over the goal.</summary>
public static class Guides
{
    public static Template Line { get; } = new("Way", way => way.Add(new GroundLine()));

    public static Template Arrow { get; } = new("Arrow", arrow => arrow.Add(new View(Pointing) { CastsShadow = false }));

    private static Mesh Pointing { get; } = new ClothBuilder().Turn([(0.02f, 0), (0.32f, 0.42f), (0.13f, 0.42f), (0.13f, 0.8f), (0, 0.8f)], 16, Palette.Gold, Matrix4x4.Identity).Build("arrow");
}
