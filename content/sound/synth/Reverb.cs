namespace Content.Sounds;

/// <summary>A room: eight echoes of different length feed each other, and every turn takes some of the high tones.</summary>
public sealed class Reverb
{
    private static readonly int[] Lengths = [1187, 1409, 1663, 1931, 2269, 2593, 2927, 3371];
    private readonly float[][] _lines;
    private readonly int[] _at = new int[8];
    private readonly float[] _echo = new float[8], _keep;
    private readonly float _clear;
    private readonly Blur[] _blurs = [new(173), new(229), new(449), new(613)];

    /// <param name="seconds">Until the room is silent; a longer echo comes from a larger room.</param>
    /// <param name="softness">How quickly the high tones go, from 0 to 1.</param>
    public Reverb(double seconds, double softness = 0.4)
    {
        _clear = (float)(1 - softness);
        _lines = Array.ConvertAll(Lengths, length => new float[(int)(length * Math.Sqrt(0.4 + seconds * 0.5))]);
        _keep = Array.ConvertAll(_lines, line => (float)Math.Pow(0.001, line.Length / (seconds * Sound.Rate)));
    }

    public (float Left, float Right) Next(float input)
    {
        foreach (var blur in _blurs) input = blur.Next(input);
        var echo = _echo;
        var sum = 0f;
        for (var i = 0; i < echo.Length; i++) sum += echo[i] += (_lines[i][_at[i]] - echo[i]) * _clear;
        sum /= 4; // each echo goes on as itself less a quarter of all: no energy is won or lost
        for (var i = 0; i < echo.Length; i++)
        {
            var line = _lines[i];
            line[_at[i]] = input + (echo[i] - sum) * _keep[i];
            if (++_at[i] == line.Length) _at[i] = 0;
        }
        return (echo[0] - echo[2] + echo[4] - echo[6], echo[1] - echo[3] + echo[5] - echo[7]);
    }

    /// <summary>Spreads a sharp sound over a short time without colouring it.</summary>
    private sealed class Blur(int length)
    {
        private readonly float[] _line = new float[length];
        private int _at;

        public float Next(float input)
        {
            var old = _line[_at];
            var now = input + old * 0.7f;
            _line[_at] = now;
            if (++_at == _line.Length) _at = 0;
            return old - now * 0.7f;
        }
    }
}

public static class Rooms
{
    /// <summary>Puts a sound into a room, and leaves time for its echo.</summary>
    public static Sound Room(this Sound sound, double seconds, double volume, double softness = 0.4)
    {
        var reverb = new Reverb(seconds, softness);
        var result = Sound.Silence(sound.Seconds + seconds * 0.8).Add(sound);
        foreach (ref var sample in result.Samples.AsSpan()) sample += reverb.Next(sample).Left * (float)volume * 0.5f;
        return result.Fade(0, seconds * 0.3);
    }
}
