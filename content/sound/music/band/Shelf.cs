namespace Content.Sounds;

/// <summary>Which notes a repertoire needs. Each is made once, as long as it is ever held.</summary>
internal sealed class Shelf
{
    private const int Layers = 2; // soft and firm
    private readonly Dictionary<(string Instrument, int Pitch, int Layer, int Take), int> _places = [];
    private readonly List<(Player Player, int Pitch, double Strength, int Take, double Seconds)> _notes = [];

    public int Place(Player player, int pitch, double strength, int take, double seconds)
    {
        var layer = Math.Clamp((int)Math.Ceiling(strength * Layers), 1, Layers);
        var key = (player.Strikes!.Method.Name, pitch, layer, take);
        if (!_places.TryGetValue(key, out var place))
        {
            _places[key] = place = _notes.Count;
            _notes.Add((player, pitch, (double)layer / Layers, take, 0));
        }
        var needed = seconds + player.Release;
        if (needed > _notes[place].Seconds) _notes[place] = _notes[place] with { Seconds = needed };
        return place;
    }

    public Sample[] Make() => [.. _notes.Select(note =>
    {
        Chance.Begin($"{note.Player.Strikes!.Method.Name} {note.Pitch}", note.Take);
        var sound = note.Player.Strikes(Pitch.Hertz(note.Pitch), note.Strength, note.Seconds - note.Player.Release);
        var needed = (int)(note.Seconds * Sound.Rate);
        return Sample.Of(sound.Samples.Length <= needed ? sound.Trim() : new Sound(needed).Add(sound).Trim());
    })];
}
