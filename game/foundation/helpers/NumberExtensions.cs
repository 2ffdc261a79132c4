/// <summary>Small things to do with vectors and numbers.</summary>
public static class NumberExtensions
{
    public static Vector3 WithY(this Vector3 vector, float y) => vector with { Y = y };

    /// <summary>One long; nothing for a way that is too short to point anywhere.</summary>
    public static Vector3 Direction(this Vector3 way) => way.Length() > 1e-5f ? Vector3.Normalize(way) : Vector3.Zero;

    /// <summary>Nearer to a goal by so much at most, and never beyond it.</summary>
    public static float Toward(this float value, float goal, float most) => value + Math.Clamp(goal - value, -most, most);

    /// <summary>Beyond the old range it stays at the end of the new one.</summary>
    public static float Remap(this float value, float oldMin, float oldMax, float newMin, float newMax)
    {
        var share = oldMin == oldMax ? 0 : Math.Clamp((value - oldMin) / (oldMax - oldMin), 0, 1);
        return newMin + (newMax - newMin) * share;
    }

    /// <summary>The part behind the point falls away.</summary>
    public static int Remap(this int value, int oldMin, int oldMax, int newMin, int newMax) => (int)((float)value).Remap(oldMin, oldMax, newMin, newMax);

    /// <summary>Goes on in a straight line beyond both ranges.</summary>
    public static double Remap(this double value, double oldMin, double oldMax, double newMin, double newMax) =>
        newMin + (value - oldMin) / (oldMax - oldMin) * (newMax - newMin);
}
