using static Content.Sounds.Chance;

namespace Content.Sounds;

/// <summary>A piece of music that begins again without a seam: what still rings at its end is heard at its start.</summary>
/// <param name="beats">Per minute; a step is half a beat.</param>
/// <param name="swing">How much later every second step comes, as a part of a step.</param>
/// <param name="echo">Seconds that the room rings.</param>
public sealed class Song(string name, double beats, int stepsPerBar, double swing, double echo)
{
    private const double Level = -18;
    private readonly double _step = 30 / beats;
    private readonly Dictionary<Player, List<Note>> _notes = [];
    private int _steps;

    /// <summary>Adds a few bars; patterns that are shorter than the chords are played again.</summary>
    public Song Bars(string chords, params Part[] parts)
    {
        Chord[] steps = [.. chords.Split('|').SelectMany(bar =>
        {
            Chord[] inBar = [.. bar.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(chord => new Chord(chord))];
            return Enumerable.Range(0, stepsPerBar).Select(step => inBar[step * inBar.Length / stepsPerBar]);
        })];
        foreach (var part in parts)
        {
            if (!_notes.TryGetValue(part.Player, out var notes)) _notes[part.Player] = notes = [];
            notes.AddRange(Notation.Read(part, steps, stepsPerBar).Select(note => note with { Start = note.Start + _steps }).OrderBy(note => note.Start));
        }
        _steps += steps.Length;
        return this;
    }

    public SoundClip Render()
    {
        Chance.Begin(name);
        var (left, right) = Mix(_notes);
        Finish(left, right);
        return new(name, true, left, right);
    }

    private (float[] Left, float[] Right) Mix(Dictionary<Player, List<Note>> parts)
    {
        var length = (int)(_steps * _step * Sound.Rate);
        float[] left = new float[length], right = new float[length], room = new float[length];
        foreach (var (player, notes) in parts)
            foreach (var (time, sound, volume, place) in player.Sings == null ? Struck(player, notes) : Sung(player, notes))
            {
                var angle = (1 + Math.Clamp(place, -1, 1)) * Math.PI / 4;
                Lay(sound, left, time, volume * Math.Cos(angle));
                Lay(sound, right, time, volume * Math.Sin(angle));
                Lay(sound, room, time, volume * player.Room);
            }
        Echo(left, right, room);
        return (left, right);
    }

    /// <summary>Notes of the same pitch and strength are made once.</summary>
    private IEnumerable<(double Time, Sound Sound, double Volume, double Place)> Struck(Player player, List<Note> notes)
    {
        var alike = notes.Select((note, i) => (Note: note, Seconds: Time(note.Start + note.Length) - Time(note.Start), Take: i % player.Takes))
            .GroupBy(one => (one.Note.Pitch, (int)(one.Note.Strength * 4), player.Holds ? (int)(one.Seconds * 50) : one.Take));
        foreach (var group in alike)
        {
            var (first, length, _) = group.First();
            var sound = player.Strikes!(Pitch.Hertz(first.Pitch), Math.Clamp(first.Strength, 0.1, 1), length);
            foreach (var (note, seconds, _) in group)
                yield return (Time(note.Start) + Between(0, 0.009), Cut(sound, seconds, player.Release), player.Volume * Near(note.Strength, 0.08), player.Place);
        }
    }

    /// <summary>The note as long as it is held, then fading.</summary>
    private static Sound Cut(Sound sound, double seconds, double release) =>
        sound.Seconds <= seconds + release ? sound : Sound.Silence(seconds + release).Add(sound).Fade(0, release);

    /// <summary>Notes that follow each other closely are one phrase: the pitch slides and the breath goes on.</summary>
    private IEnumerable<(double, Sound, double, double)> Sung(Player player, List<Note> notes)
    {
        for (int first = 0, next; first < notes.Count; first = next)
        {
            next = first + 1;
            while (next < notes.Count && notes[next].Start - notes[next - 1].Start - notes[next - 1].Length < 0.01) next++;
            var start = Time(notes[first].Start);
            List<(double, double)> hertz = [], volume = [(0, 0)], tremble = [];
            var before = Pitch.Hertz(notes[first].Pitch - 0.6);
            var end = 0.0;
            var tongue = 0.4;
            foreach (var note in notes[first..next])
            {
                var begin = Time(note.Start) - start;
                var pitch = Pitch.Hertz(note.Pitch);
                end = Time(note.Start + note.Length) - start;
                hertz.AddRange([(begin, before), (begin + 0.05, pitch)]);
                volume.AddRange([(begin + 0.015, note.Strength * tongue), (begin + 0.07, note.Strength), (end - 0.02, note.Strength * 0.8)]);
                tremble.AddRange([(begin, 0), (begin + 0.18, 0), (begin + 0.6, 1)]);
                before = pitch;
                tongue = 0.75;
            }
            volume.Add((end + player.Release, 0));
            Curve pitches = Curve.Through([.. hertz]), depth = Curve.Through([.. tremble]);
            var sung = new Curve(t => pitches.At(t) * (1 + 0.006 * depth.At(t) * Math.Sin(Math.Tau * 5.2 * t)));
            yield return (start, player.Sings!(sung, Curve.Through([.. volume]), end + player.Release), player.Volume, player.Place);
        }
    }

    /// <summary>Seconds from the start, with every second step a little late.</summary>
    private double Time(double step)
    {
        var pair = Math.Floor(step / 2) * 2;
        var rest = step - pair;
        return _step * (pair + (rest < 1 ? rest * (1 + swing) : 1 + swing + (rest - 1) * (1 - swing)));
    }

    /// <summary>Adds a sound to a track that is a circle.</summary>
    private static void Lay(Sound sound, float[] track, double time, double volume)
    {
        var at = (int)(time * Sound.Rate) % track.Length;
        Sound.Mix(sound.Samples, track.AsSpan(at), (float)volume);
        if (at + sound.Samples.Length > track.Length) Sound.Mix(sound.Samples.AsSpan(track.Length - at), track, (float)volume);
    }

    private void Echo(float[] left, float[] right, float[] room)
    {
        var reverb = new Reverb(echo);
        foreach (var sample in room.AsSpan(^(int)(echo * Sound.Rate)..)) reverb.Next(sample); // the end rings into the start
        for (var i = 0; i < room.Length; i++)
        {
            var (l, r) = reverb.Next(room[i]);
            left[i] += l * 0.35f;
            right[i] += r * 0.35f;
        }
    }

    private static void Finish(float[] left, float[] right)
    {
        var volume = (float)Math.Pow(10, (Level - Loudness.Of(3, left, right)) / 20);
        foreach (var track in (float[][])[left, right])
            foreach (ref var sample in track.AsSpan()) sample = Mixer.Soft(sample * volume);
    }
}
