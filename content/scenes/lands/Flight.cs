using Content.Art.Pieces;

namespace Content.Scenes;

/// <summary>Stairs from one terrace to the next, whose foot is at their front. Feet and camera glide up them as on a ramp.</summary>
internal sealed class Flight(Thing stairs)
{
    private const float Landing = 0.5f; // over the brink of the upper terrace

    private readonly Quaternion _turnBack = Angles.Turn(0, -stairs.Yaw, 0);

    /// <summary>False for a spot that is not on them.</summary>
    public bool Carries(Vector2 spot, out float height)
    {
        var seen = Vector3.Transform(new Vector3(spot.X - stairs.X, 0, spot.Y - stairs.Z), _turnBack);
        var climbed = Terraces.StairsDepth / 2 + Terraces.Tread - seen.Z;
        height = stairs.Y + Terraces.Height * MathF.Min(climbed / Terraces.StairsDepth, 1);
        return MathF.Abs(seen.X) < Terraces.StairsWidth / 2 && climbed is > 0 and < Terraces.StairsDepth + Terraces.Tread + Landing;
    }
}
