/*
 * Offers the usual number helpers for PlaceValueNumberInt, which Math cannot take, and rounds
 * prices up to even-looking steps. The methods keep no state and build on the operators of the
 * number, so whole results have no upper limit; only the Remap to float goes through
 * IncompleteDivide and loses precision.
 */
namespace Core.Income;

public static class MathPV
{
    /// <summary>
    /// Has to stay in rising order of Below, since Round takes the first row whose limit lies above
    /// the value.
    /// </summary>
    private static readonly (PlaceValueNumberInt Below, PlaceValueNumberInt Step)[] RoundingSteps =
        [(500, 100), (2_000, 500), (20_000, 1_000), (int.MaxValue, 5_000)];

    public static PlaceValueNumberInt Abs(PlaceValueNumberInt value) => value < 0 ? -value : value;

    public static PlaceValueNumberInt Max(params ReadOnlySpan<PlaceValueNumberInt> values)
    {
        // At least one value is needed; an empty list throws here.
        var best = values[0];
        foreach (var value in values)
            if (value > best) best = value;
        return best;
    }

    public static PlaceValueNumberInt Min(params ReadOnlySpan<PlaceValueNumberInt> values)
    {
        var best = values[0];
        foreach (var value in values)
            if (value < best) best = value;
        return best;
    }

    public static PlaceValueNumberInt Sum(IEnumerable<PlaceValueNumberInt> values)
    {
        PlaceValueNumberInt sum = 0;
        foreach (var value in values) sum += value;
        return sum;
    }

    public static PlaceValueNumberInt Clamp(PlaceValueNumberInt value, PlaceValueNumberInt min, PlaceValueNumberInt max) =>
        value < min ? min : value > max ? max : value;

    /// <summary>In whole numbers: what lies between two steps of the old range is lost.</summary>
    public static PlaceValueNumberInt Remap(
        PlaceValueNumberInt value,
        PlaceValueNumberInt oldMin,
        PlaceValueNumberInt oldMax,
        PlaceValueNumberInt newMin,
        PlaceValueNumberInt newMax) =>
        newMin + (value - oldMin) / (oldMax - oldMin) * (newMax - newMin);

    /// <summary>
    /// The share has two significant digits and stops at 1: with an old range of 0 to 3 and a new
    /// one of 0 to 10, 1 gives about 3.3, and 5 gives 10.
    /// </summary>
    public static float Remap(PlaceValueNumberInt value, PlaceValueNumberInt oldMin, PlaceValueNumberInt oldMax, float newMin, float newMax) =>
        (newMax - newMin) * PlaceValueNumberInt.IncompleteDivide(value - oldMin, oldMax - oldMin) + newMin;

    public static bool InRange(PlaceValueNumberInt value, PlaceValueNumberInt from, PlaceValueNumberInt to) => from <= value && value <= to;

    /// <summary>Up to the next price that looks like one: 120 becomes 200, 21001 becomes 25000.</summary>
    public static PlaceValueNumberInt Round(PlaceValueNumberInt value)
    {
        // Stands for values that no row covers, from int.MaxValue upward.
        var step = RoundingSteps[^1].Step;
        foreach (var (below, its) in RoundingSteps)
        {
            if (value >= below) continue;
            step = its;
            break;
        }
        // A multiple of the step stays as it is: 500 falls in the second row and remains 500,
        // while 501 has 1 over and becomes 1000.
        var over = value % step;
        return over == 0 ? value : value - over + step;
    }
}
