using static Content.Sounds.Chance;

namespace Content.Sounds;

/// <summary>A piece of music: its first bars, its last ones, and the verses between, which change places when it returns.</summary>
/// <param name="beats">Per minute; a step is half a beat.</param>
/// <param name="swing">How much later every second step comes, as a part of a step.</param>
public sealed class Song(double beats, int stepsPerBar, double swing)
{
    private readonly double _step = 30 / beats;
    private readonly List<(Chord[] Steps, Part[] Parts)> _verses = [];

    /// <summary>Adds a verse; patterns that are shorter than the chords are played again.</summary>
    public Song Bars(string chords, params Part[] parts)
    {
        Chord[] steps = [.. chords.Split('|').SelectMany(bar =>
        {
            Chord[] inBar = [.. bar.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(chord => new Chord(chord))];
            return Enumerable.Range(0, stepsPerBar).Select(step => inBar[step * inBar.Length / stepsPerBar]);
        })];
        _verses.Add((steps, parts));
        return this;
    }

    internal Verse[] Write(Shelf shelf) => [.. _verses.Select(verse => new Verse(
        Samples(verse.Steps.Length),
        [.. verse.Parts.Select(part => (Line[])[.. part.Choice.Select(one => new Line(one.Musician, Onsets(one, verse.Steps, shelf)))])]))];

    private Onset[] Onsets(Part part, Chord[] steps, Shelf shelf)
    {
        Chance.Begin(part.Pattern);
        var musician = part.Musician;
        var notes = Notation.Read(part, steps, stepsPerBar).Select(note => note with { Pitch = note.Pitch + 12 * musician.Octave });
        return [.. notes.OrderBy(note => note.Start).Select((note, i) =>
        {
            var length = Samples(note.Start + note.Length) - Samples(note.Start);
            if (musician.Strikes == null) return new Onset(Samples(note.Start), length, note.Pitch, (float)note.Strength, -1);
            var sample = shelf.Place(musician, note.Pitch, note.Strength, i % musician.Takes, (double)length / Sound.Rate);
            return new Onset(Samples(note.Start) + (int)Between(0, 0.009 * Sound.Rate), length, note.Pitch, (float)Near(note.Strength, 0.08), sample);
        }).OrderBy(onset => onset.At)];
    }

    /// <summary>Samples from the start, with every second step a little late.</summary>
    private int Samples(double step)
    {
        var pair = Math.Floor(step / 2) * 2;
        var rest = step - pair;
        return (int)(Sound.Rate * _step * (pair + (rest < 1 ? rest * (1 + swing) : 1 + swing + (rest - 1) * (1 - swing))));
    }
}
