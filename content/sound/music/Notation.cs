namespace Content.Sounds;

/// <summary>
/// Reads what a musician does, step by step, with | between bars. A step is a note (F#5), voices of the chord (r its root, a the other bass,
/// 1 to 8 from low to high, also several together), a strum (D down, U up), a hit (x, softer o), - to let it ring, or . for silence.
/// Notes at the same time are joined by +, quicker ones in one step by a comma.
/// </summary>
public static class Notation
{
    private const int Tune = 100;

    public static IEnumerable<Note> Read(Part part, Chord[] chords, int stepsPerBar)
    {
        string[] steps = [.. part.Pattern.Split([' ', '|', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries)];
        if (steps.Length % stepsPerBar != 0) throw new FormatException($"{steps.Length} steps do not fill bars of {stepsPerBar}: {part.Pattern}");
        var ringing = new Dictionary<int, Note>();
        Chord? before = null;
        for (var step = 0; step < chords.Length; step++)
        {
            if (chords[step] != before) // the hand moves, and what does not belong to the new chord ends
                foreach (var note in Stop(step, chords[step])) yield return note;
            before = chords[step];
            var quick = steps[step % steps.Length].Split(',');
            for (var i = 0; i < quick.Length; i++)
            {
                var time = step + (double)i / quick.Length;
                if (quick[i] == ".")
                    foreach (var note in Stop(time)) yield return note;
                foreach (var (pitch, voice, late, strength) in Touches(quick[i], part.Musician.Hand(chords[step])))
                {
                    if (ringing.Remove(voice, out var last)) yield return last with { Length = time + late - last.Start };
                    ringing[voice] = new(time + late, 0, pitch, strength * part.Volume * Accent(time, stepsPerBar), voice);
                }
            }
        }
        foreach (var note in Stop(chords.Length)) yield return note;

        Note[] Stop(double time, Chord? next = null)
        {
            Note[] ended = [.. ringing.Values.Where(note => next == null || note.Voice < Tune && !next.Tones.Contains(note.Pitch % 12))];
            return Array.ConvertAll(ended, note => { ringing.Remove(note.Voice); return note with { Length = time - note.Start }; });
        }
    }

    private static IEnumerable<(int Pitch, int Voice, double Late, double Strength)> Touches(string step, Grip grip)
    {
        if (step is "-" or ".") yield break;
        if (step.Length > 1 && step[0] is >= 'A' and <= 'G' && char.IsDigit(step[^1]))
        {
            var notes = step.Split('+');
            for (var i = 0; i < notes.Length; i++) yield return (Pitch.Of(notes[i]), Tune + i, 0, 1);
        }
        else if (step is "D" or "U")
        {
            int[] strings = step == "D" ? [grip.Root, .. grip.Voices] : [.. grip.Voices.Reverse().Take(3)];
            for (var i = 0; i < strings.Length; i++) yield return (strings[i], step == "D" ? i : grip.Voices.Length - i, i * 0.05, step == "D" ? 0.75 : 0.55);
        }
        else
        {
            foreach (var sign in step)
                yield return sign switch
                {
                    'r' => (grip.Root, 0, 0, 1),
                    'a' => (grip.Other, 0, 0, 0.9),
                    'x' => (60, 0, 0, 1),
                    'o' => (60, 0, 0, 0.5),
                    >= '1' and <= '8' => (grip.Voices[sign - '1'], sign - '0', 0, 0.85),
                    _ => throw new FormatException($"Unknown step {step}"),
                };
        }
    }

    /// <summary>The first beat is the firmest, notes between beats are light.</summary>
    private static double Accent(double time, int stepsPerBar) => time % stepsPerBar == 0 ? 1 : time % 2 == 0 ? 0.9 : 0.78;
}
