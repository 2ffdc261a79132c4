namespace Engine;

/// <summary>An authored curve through points, smooth unless its slopes are given. Its values are not clamped; outside its points it stays level.</summary>
public sealed class Curve
{
    public readonly record struct Key(float Time, float Value, float SlopeIn, float SlopeOut);

    private readonly Key[] _keys;

    public Curve(params Key[] keys) => _keys = [.. keys.OrderBy(key => key.Time)];

    /// <summary>Runs level through its ends and smoothly through the points between them.</summary>
    public Curve(params (float Time, float Value)[] points)
    {
        _keys = new Key[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var slope = i == 0 || i == points.Length - 1 ? 0
                : (points[i + 1].Value - points[i - 1].Value) / (points[i + 1].Time - points[i - 1].Time);
            _keys[i] = new(points[i].Time, points[i].Value, slope, slope);
        }
    }

    /// <summary>A straight line.</summary>
    public static Curve Line(float fromTime = 0, float from = 0, float toTime = 1, float to = 1)
    {
        var slope = (to - from) / (toTime - fromTime);
        return new(new Key(fromTime, from, slope, slope), new Key(toTime, to, slope, slope));
    }

    public static Curve Level(float value) => new(new Key(0, value, 0, 0));

    public float Length => _keys.Length == 0 ? 0 : _keys[^1].Time;

    /// <summary>As an ease it counts to its last point, wherever that lies.</summary>
    public float AtShare(float share) => At(share * Length);

    public float At(float time)
    {
        if (_keys.Length == 0) return 0;
        if (time <= _keys[0].Time) return _keys[0].Value;
        if (time >= _keys[^1].Time) return _keys[^1].Value;
        var next = 1;
        while (_keys[next].Time < time) next++;
        var (a, b) = (_keys[next - 1], _keys[next]);
        var length = b.Time - a.Time;
        var t = (time - a.Time) / length;
        var t2 = t * t;
        var t3 = t * t * t;
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * length * a.SlopeOut + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * length * b.SlopeIn;
    }
}
