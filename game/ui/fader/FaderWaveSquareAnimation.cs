/*
 * Orders the squares by their distance from one picked at random at each sort, which itself has
 * distance 0.
 */
namespace Kestrum.SceneFader;

/// <summary>The squares change from a point outward.</summary>
public sealed class FaderWaveSquareAnimation : SquareFaderAnimation
{
    protected override void Sort(List<Image> parts)
    {
        var start = parts.GetRandom(World.Chance)!.Object.LocalPosition;
        parts.Sort((a, b) => Vector3.DistanceSquared(a.Object.LocalPosition, start).CompareTo(Vector3.DistanceSquared(b.Object.LocalPosition, start)));
    }
}
