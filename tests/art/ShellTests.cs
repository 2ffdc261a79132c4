/*
 * Checks that geometry stripped of its hidden parts still looks whole from outside. One test reads
 * the colours that Shell.Of leaves, the other counts the pixels that a shadow and its full mesh
 * paint when both are seen along the sun's light.
 */
using Content.Art;
using Content.Art.Pieces;
using Content.Art.Shapes;

public class ShellTests
{
    [Fact]
    public void What_lies_within_a_thing_is_no_part_of_its_shell()
    {
        const uint Around = 0xFF0000, Within = 0x00FF00, HalfWithin = 0x0000FF;
        // The last block spans x from 0.35 to 0.65 and so pokes through the first one's side at
        // 0.5.
        var mesh = new MeshBuilder().Block(1, 1, 1, Around).Block(0.5, 0.5, 0.5, Within, y: 0.2).Block(0.3, 0.3, 0.3, HalfWithin, x: 0.5, y: 0.2).Build();
        var shell = Shell.Of(mesh, mesh.Indices, 0.01f, -0.4f, 0.4f, 1.4f).Select(corner => mesh.Vertices[corner].Color & 0xFFFFFF).ToHashSet();
        // Expects the colours of the first and last blocks, so their order matters.
        Assert.True(shell.SetEquals([mesh.Vertices[0].Color & 0xFFFFFF, mesh.Vertices[^1].Color & 0xFFFFFF]));
    }

    /// <summary>An awning's stripes stick in each other and in its garland, and would fall apart if they were made simpler without their insides.</summary>
    [Fact]
    public void A_simpler_shadow_has_no_holes()
    {
        var builder = new MeshBuilder();
        Pavilion.Recipes["salon_top_3"](builder);
        var mesh = Assert.Single(MeshFile.Get(new MakingCache(null, new()), "", "", () => [builder.Build()], haveBones: false));
        Assert.InRange(Shade(mesh.Shadow) / (float)Shade(mesh.Indices), 0.85f, 1);

        int Shade(ushort[] triangles) => new Glimpse(mesh, mesh.Vertices, triangles, -new Light().Sun, pixel: 0.06f).Paints.Count(static paint => paint != 0);
    }
}
