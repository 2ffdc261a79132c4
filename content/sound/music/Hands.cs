namespace Content.Sounds;

/// <summary>How a musician lays out a chord: two bass notes to alternate between, and voices from low to high.</summary>
public readonly record struct Grip(int Root, int Other, int[] Voices);

public static class Hands
{
    /// <summary>The first notes that each string of a guitar has for the chord; these are the shapes that everybody plays.</summary>
    public static Grip Guitar(Chord chord)
    {
        int[] strings = [40, 45, 50, 55, 59, 64];
        var held = Array.ConvertAll(strings, chord.From);
        var root = Enumerable.Range(0, 3).Where(i => Pitch.Up(strings[i], chord.Bass) < strings[i] + 5).DefaultIfEmpty(0).First();
        return new(Pitch.Up(strings[root], chord.Bass), held[root == 2 ? 1 : 2], held[2..]);
    }

    /// <summary>Notes close together in the octave above the given one, so that the hand hardly moves between chords.</summary>
    /// <param name="tones">Which tones of the chord; the last three leave the root of a seventh chord to others.</param>
    public static Func<Chord, Grip> Close(int lowest, Range? tones = null) => chord =>
    {
        int[] voices = [.. chord.Tones[tones ?? ..].Select(tone => Pitch.Up(lowest, tone)).Order()];
        for (var i = 0; i + 1 < voices.Length; i++)
            if (voices[i + 1] - voices[i] == 1) voices[i] += 12; // neighbours rub, an octave apart they glow
        Array.Sort(voices);
        var root = Pitch.Up(36, chord.Bass);
        return new(root, Pitch.Up(root + 1, chord.Tones[2]), [.. voices, .. voices.Select(voice => voice + 12)]);
    };

    /// <summary>A bass: the root, and the fifth below or above it.</summary>
    public static Grip Bass(Chord chord)
    {
        var root = Pitch.Up(33, chord.Bass);
        var fifth = Pitch.Up(33, chord.Tones[2]);
        return new(root, fifth, [root, fifth, root + 12]);
    }
}
