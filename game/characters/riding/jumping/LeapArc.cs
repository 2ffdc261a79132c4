/*
 * Lays half a sine wave over the straight line from start to end, highest at the middle.
 */
namespace GameModules.InteractableSystem;

/// <summary>The path of a leap, as so many straight stretches.</summary>
internal static class LeapArc
{
    public static Vector3[] Over(Vector3 start, Vector3 end, float height, int stretches)
    {
        if (stretches < 0) return [];
        var path = new Vector3[stretches + 1];
        for (var i = 0; i <= stretches; i++)
        {
            // Without stretches the start is the only point, and 0 / 0 would give NaN.
            var share = stretches == 0 ? 0 : (float)i / stretches;
            path[i] = Vector3.Lerp(start, end, share) + Vector3.UnitY * (MathF.Sin(share * MathF.PI) * height);
        }
        return path;
    }
}
