/*
 * Orders the squares by their distance from one picked at random, so that the change spreads from
 * there.
 */
namespace Kestrum.SceneFader;

/// <summary>The squares change from a point outward.</summary>
public sealed class FaderWaveSquareAnimation : SquareFaderAnimation
{
    protected override void Sort(List<Image> parts)
    {
        var start = parts.GetRandom(World.LookChance)!.Rectangle.Position;
        // Squared distances sort like true ones and spare the root. The picked square has 0 and
        // goes first.
        parts.Sort((one, other) => Distance(one).CompareTo(Distance(other)));

        float Distance(Image part) => Vector2.DistanceSquared(part.Rectangle.Position, start);
    }
}
