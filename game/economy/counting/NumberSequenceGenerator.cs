/// <summary>Counts from one number to another and hands out each value between them as text. A count ends with its owner.</summary>
internal static class NumberSequenceGenerator
{
    private const float AlmostThere = 0.9999f; // the end itself is told once, and last

    public static void StartNumberSequence(Component owner, float start, float end, float time, Action<string>? callback, bool wholeNumbers) =>
        owner.Run(Count(owner, time, share => callback?.Invoke(Write(Between(start, end, share), wholeNumbers))));

    /// <summary>
    /// Without a formatter, or when it returns null, the value is written with ToStringDisplay.
    /// </summary>
    public static void StartNumberSequence(Component owner, PlaceValueNumberInt start, PlaceValueNumberInt end, float time, Action<string>? callback,
        Func<PlaceValueNumberInt, string>? formatter = null) =>
        owner.Run(Count(owner, time, share =>
        {
            var value = Between(start, end, share);
            callback?.Invoke(formatter?.Invoke(value) ?? value.ToStringDisplay(","));
        }));

    /// <summary>
    /// From 1 on the end itself is given back, so no rounding in the product can miss it.
    /// </summary>
    public static PlaceValueNumberInt Between(PlaceValueNumberInt start, PlaceValueNumberInt end, float share) =>
        share >= 1 ? end : start + (end - start) * share;

    /// <summary>
    /// Halves round to the even neighbour: 2.5 gives 2 and 3.5 gives 4.
    /// </summary>
    public static string Write(float value, bool wholeNumbers) =>
        wholeNumbers ? MathF.Round(value).ToString("0") : value.ToString("0.00");

    private static float Between(float start, float end, float share) => share >= 1 ? end : start + share * (end - start);

    /// <summary>
    /// Writes at share 0 first and then once a frame: with a time of 0.5 and frames of 0.25 seconds
    /// the shares are 0, 0.5 and 1. A time of zero writes just the end.
    /// </summary>
    private static IEnumerator<Wait> Count(Component owner, float time, Action<float> write)
    {
        for (var elapsed = 0f; elapsed < time; elapsed += owner.World.Clock.Delta)
        {
            write(Math.Min(elapsed / time, AlmostThere));
            yield return Wait.Frame;
        }
        write(1);
    }
}
