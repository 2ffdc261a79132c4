/*
 * Lays a line through points so that equal shares of time cover about equal distances. Even first
 * samples each stretch finely, then walks along those samples and sets points at equal lengths. At
 * can therefore find a place by index alone. The target given to Even must be as long as EvenCount
 * says, 25 for three points.
 */
using System.Numerics;

namespace Engine;

/// <summary>Lines through points.</summary>
public static class Paths
{
    private const int StepsBetween = 12, MostOnStack = 256;

    /// <summary>How many points at even distances stand for a line through so many.</summary>
    public static int EvenCount(int points) => (points - 1) * StepsBetween + 1;

    /// <summary>Turns a line through a few points into points at even distances.</summary>
    public static void Even(ReadOnlySpan<Vector3> points, bool isSmooth, Span<Vector3> even)
    {
        var count = even.Length;
        var fine = count <= MostOnStack ? stackalloc Vector3[count] : new Vector3[count];
        fine[0] = points[0];
        for (var i = 0; i + 1 < points.Length; i++)
        {
            // The outer stretches lack a neighbour on one side, so the end point is taken twice.
            var a = points[Math.Max(i - 1, 0)];
            var d = points[Math.Min(i + 2, points.Length - 1)];
            for (var k = 1; k <= StepsBetween; k++)
            {
                var t = k / (float)StepsBetween;
                fine[i * StepsBetween + k] = isSmooth ? CatmullRom.At(a, points[i], points[i + 1], d, t) : Vector3.Lerp(points[i], points[i + 1], t);
            }
        }
        var length = 0f;
        for (var i = 1; i < count; i++) length += Vector3.Distance(fine[i - 1], fine[i]);
        even[0] = fine[0];
        even[^1] = fine[^1];
        // Both only grow, as wanted does; passed is the length up to fine[next - 1]. On a straight
        // line through 0, 12 and 48, wanted is 16 for i = 8, passed stops at 15, and a third of
        // the next 3 is added.
        var next = 1;
        var passed = 0f;
        for (var i = 1; i < even.Length - 1; i++)
        {
            var wanted = length * i / (even.Length - 1);
            while (next < count - 1 && passed + Vector3.Distance(fine[next - 1], fine[next]) < wanted)
            {
                passed += Vector3.Distance(fine[next - 1], fine[next]);
                next++;
            }
            var stretch = Vector3.Distance(fine[next - 1], fine[next]);
            // Points that coincide give a stretch of zero, which must not divide.
            even[i] = stretch < 1e-6f ? fine[next] : Vector3.Lerp(fine[next - 1], fine[next], (wanted - passed) / stretch);
        }
    }

    /// <summary>The place at a share of a line of even points.</summary>
    public static Vector3 At(ReadOnlySpan<Vector3> even, float share)
    {
        var at = Math.Clamp(share, 0, 1) * (even.Length - 1);
        // Share 1 still needs a point after it, so it ends the last stretch.
        var before = Math.Min((int)at, even.Length - 2);
        return even.Length == 1 ? even[0] : Vector3.Lerp(even[before], even[before + 1], at - before);
    }
}
