using System.Runtime.CompilerServices;

namespace Content.Sounds;

/// <summary>
/// A value that may change with time: one number, or a line through points of (seconds, value).
/// Between two positive values it moves by equal ratios, as pitch and loudness do for the ear.
/// </summary>
[CollectionBuilder(typeof(Contour), nameof(Through))]
public readonly struct Contour
{
    private readonly (double Time, double Value)[]? _points;
    private readonly Func<double, double>? _formula;
    private readonly double _value;

    public Contour(double value) => _value = value;
    private Contour((double, double)[] points) => _points = points;
    public Contour(Func<double, double> formula) => _formula = formula;

    public static implicit operator Contour(double value) => new(value);
    public static Contour Through(ReadOnlySpan<(double, double)> points) => new(points.ToArray());
    public IEnumerator<(double, double)> GetEnumerator() => (_points ?? []).AsEnumerable().GetEnumerator(); // lets [(0, 1), (2, 3)] be a curve

    public bool Steady => _points == null && _formula == null;

    public double At(double time)
    {
        if (_formula != null) return _formula(time);
        if (_points == null) return _value;
        var from = 0;
        var after = _points.Length; // the first point later than this time
        while (from < after)
        {
            var middle = (from + after) / 2;
            if (_points[middle].Time <= time) from = middle + 1;
            else after = middle;
        }
        if (after == 0) return _points[0].Value;
        if (after == _points.Length || _points[after].Value == _points[after - 1].Value) return _points[after - 1].Value;
        var (a, b) = (_points[after - 1], _points[after]);
        var part = (time - a.Time) / (b.Time - a.Time);
        return a.Value > 0 && b.Value > 0 ? a.Value * Math.Pow(b.Value / a.Value, part) : a.Value + (b.Value - a.Value) * part;
    }

    /// <summary>This curve, swinging up and down by a part of its value.</summary>
    public Contour Wobble(double hertz, double depth)
    {
        var steady = this;
        var phase = Chance.Between(0, Math.Tau);
        return new(time => steady.At(time) * (1 + depth * Math.Sin(phase + Math.Tau * hertz * time)));
    }
}
