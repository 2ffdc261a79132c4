using System.Numerics;

namespace Engine;

/// <summary>The land of a scene: its shape, what is painted on it, and the grass and flowers that grow there.</summary>
public sealed class GroundView(GroundPlan plan) : Component
{
    public GroundPlan Plan => plan;

    protected override void OnEnabled() => World.Views.Ground = this;

    protected override void OnDisabled()
    {
        if (World.Views.Ground == this) World.Views.Ground = null;
    }
}

/// <summary>What a land is drawn from.</summary>
/// <param name="Mesh">Its shape.</param>
/// <param name="Corner">Where the map begins, in x and z.</param>
/// <param name="Span">How many metres the map covers, both ways.</param>
/// <param name="Map">Square. Metres to the nearest earth, sand and water (negative on it), and the tone of the meadow.</param>
/// <param name="Tufts">Grass, sorted into strips along z.</param>
/// <param name="Flowers">The same for flowers.</param>
public sealed record GroundPlan(Mesh Mesh, Vector2 Corner, float Span, Vector4[] Map, Growth Tufts, Growth Flowers);

/// <summary>Many small plants of one shape, in strips of one depth, so that only those in view are drawn.</summary>
/// <param name="Mesh">One plant.</param>
/// <param name="Plants">Where each stands, and a number from 0 to 1 that makes it differ from the others.</param>
/// <param name="Strips">Where each strip begins; one more at the end.</param>
/// <param name="Start">The z at which the first strip begins.</param>
/// <param name="Depth">Metres from one strip to the next.</param>
public sealed record Growth(Mesh Mesh, Vector4[] Plants, int[] Strips, float Start, float Depth);
