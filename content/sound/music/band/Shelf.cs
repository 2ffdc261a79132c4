/*
 * Gathers the notes while songs are written, then renders them. Place returns an index into
 * _notes, and Make keeps that order, so the index also fits the finished array that Band reads.
 * The songs must therefore be written before Make runs, which Repertoire ensures by asking for
 * Pieces first.
 */
namespace Content.Sounds;

/// <summary>Which notes a repertoire needs. Each is made once, as long as it is ever held.</summary>
internal sealed class Shelf
{
    private const int Layers = 2; // soft and firm
    private readonly Dictionary<(string Instrument, int Pitch, int Layer, int Take), int> _places = [];
    private readonly List<(Musician Musician, int Pitch, double Strength, int Take, double Seconds)> _notes = [];

    public int Place(Musician musician, int pitch, double strength, int take, double seconds)
    {
        // A strength of 0.3 gives 0.6, rounded up to layer 1; 0.6 gives 1.2, so layer 2. They are
        // rendered at strengths 0.5 and 1.
        var layer = Math.Clamp((int)Math.Ceiling(strength * Layers), 1, Layers);
        // The key names the instrument's method, not the musician, so two players of one
        // instrument share a note.
        var key = (musician.Strikes!.Method.Name, pitch, layer, take);
        if (!_places.TryGetValue(key, out var place))
        {
            _places[key] = place = _notes.Count;
            _notes.Add((musician, pitch, (double)layer / Layers, take, 0));
        }
        var needed = seconds + musician.Release;
        if (needed > _notes[place].Seconds) _notes[place] = _notes[place] with { Seconds = needed };
        return place;
    }

    public Sample[] Make() => [.. _notes.Select(note =>
    {
        Chance.Begin($"{note.Musician.Strikes!.Method.Name} {note.Pitch}", note.Take);
        var sound = note.Musician.Strikes(Pitch.Hertz(note.Pitch), note.Strength, note.Seconds - note.Musician.Release);
        var needed = (int)(note.Seconds * Sound.Rate);
        return Sample.Of(sound.Samples.Length <= needed ? sound.Trim() : new Sound(needed).Add(sound).Trim());
    })];
}
