namespace Content.Sounds;

/// <summary>Random numbers for recipes. A recipe starts from a seed of its own, so it comes out the same every time.</summary>
public static class Chance
{
    [ThreadStatic] private static uint _state;

    public static void Begin(string name, int take = 0)
    {
        _state = 2166136261;
        foreach (var letter in name) _state = (_state ^ letter) * 16777619;
        _state = (_state ^ (uint)take * 7919) * 16777619 | 1;
    }

    public static double Between(double from, double to) => from + (to - from) * (0.5 + 0.5 * Next(ref _state));

    /// <summary>A value that differs from the given one by at most a part of it.</summary>
    public static double Near(double value, double part = 0.1) => value * Between(1 - part, 1 + part);

    public static void Fill(Span<float> samples)
    {
        var state = _state;
        foreach (ref var sample in samples) sample = Next(ref state);
        _state = state;
    }

    private static float Next(ref uint state)
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state * (1f / int.MaxValue);
    }
}
