namespace Content.Sounds;

/// <summary>A chord by its usual name, like G, Em7, Cmaj7, D7 or D/F#.</summary>
public sealed class Chord
{
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["9"] = [0, 4, 7, 10, 14], ["m9"] = [0, 3, 7, 10, 14], ["add9"] = [0, 4, 7, 14],
        ["sus2"] = [0, 2, 7], ["sus4"] = [0, 5, 7], ["7sus4"] = [0, 5, 7, 10], ["dim"] = [0, 3, 6, 9],
    };

    public int Root { get; }
    public int Bass { get; }
    public int[] Tones { get; }

    public Chord(string name)
    {
        var parts = name.Split('/');
        var length = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        Root = Pitch.Class(parts[0][..length]);
        Bass = parts.Length > 1 ? Pitch.Class(parts[1]) : Root;
        Tones = [.. Kinds[parts[0][length..]].Select(tone => (Root + tone) % 12)];
    }

    /// <summary>The lowest note of the chord from the given one upwards.</summary>
    public int From(int pitch) => Tones.Min(tone => Pitch.Up(pitch, tone));
}

/// <summary>Notes as numbers: twelve to an octave, 60 is middle C.</summary>
public static class Pitch
{
    public static int Class(string name) => ("C D EF G A B".IndexOf(name[0]) + (name.Length > 1 ? name[1] == '#' ? 1 : -1 : 0) + 12) % 12;
    public static int Up(int from, int @class) => from + (@class - from % 12 + 12) % 12;
    public static int Of(string note) => Class(note[..^1]) + 12 * (note[^1] - '0' + 1);
    public static double Hertz(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);
}
