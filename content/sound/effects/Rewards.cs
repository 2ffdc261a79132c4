/*
 * Makes the sounds for things gained, from coins and materials to finished missions and new
 * levels. Small rewards join a struck material or a pop to a note or two, while the larger ones
 * layer runs, chords, horns and sparkles with Together. The notes come from Ingredients.Scale,
 * whose five steps to the octave let layers overlap without harsh intervals. Step 5 therefore lies
 * one octave above step 0.
 */
using static Content.Sounds.Chance;
using static Content.Sounds.Ingredients;
using static Content.Sounds.Materials;
using static Content.Sounds.Sources;

namespace Content.Sounds;

/// <summary>What the player gets.</summary>
public static class Rewards
{
    public static readonly Recipe[] All =
    [
        new("coin", 4, -21, () => Coin.Struck(Near(4300, 0.04), 0.5, 0.5) * 0.1 + Note(Chime, 5, 0.35) + Note(Chime, 8, 0.45).After(0.055)),
        new("coin-pay", 4, -22.5, () => Coin.Struck(Near(3700, 0.06), 0.4, 0.35) * 0.2 + Note(Marimba, 5, 0.35)),
        new("gem", 1, -21, () => (Note(Glass, 8) + Note(Glass, 10).After(0.06) * 0.8 + Note(Glass, 13).After(0.12) * 0.6).Room(0.8, 0.25)),
        new("wood", 4, -21, () => Timber.Struck(Near(Scale(0)), 0.5) * 0.7 + Note(Marimba, 2, 0.4).After(0.05)),
        new("plank", 3, -23.5, () => Plank.Struck(Near(Scale(1)), 0.6) * 0.7 + Plank.Struck(Near(Scale(3)), 0.6, 0.7).After(0.07) * 0.7),
        new("stone", 3, -22, () => Rock.Struck(Near(760), 0.4, 1.2) * 0.7 + Note(Marimba, 0, 0.4).After(0.04)),
        new("hay", 3, -25, () => Scatter(0.18, 60, _ => Grain(Near(2600, 0.5), 0.02) * Between(0.1, 0.4)) + Note(Marimba, 3, 0.3).After(0.05) * 0.6),
        new("apple", 2, -23, () => Pop(260, 520) + Note(Marimba, 4, 0.4).After(0.05) * 0.7),
        new("star", 1, -20, () => (Run(Chime, 0.055, 5, 7, 8, 10, 12) + Sparkle(0.7, 14).After(0.2)).Room(1, 0.25)),
        new("key", 1, -22, () => Scatter(0.22, 7, _ => Iron.Struck(Near(3300, 0.25), 0.4, 0.7) * 0.12) + Run(Chime, 0.09, 5, 8).After(0.16)),
        new("heart", 1, -23, () => (Run(Kalimba, 0.13, 3, 5) * 0.8 + Pop(200, 330) * 0.3).Room(0.9, 0.25)),
        new("grow", 1, -21, () => (Run(Marimba, 0.075, 0, 2, 3, 5, 7, 8) + Whoosh(0.6, 300, 900, 1800) * 0.1).Room(0.8, 0.2)),
        new("find", 1, -30, () => Together((0, Glint(5, 8)), (3.1, Glint(7, 10)), (5.9, Glint(8, 12))).Wrap(9), Loops: true),
        new("gift", 1, -20, () => (Pop(180, 520) + Run(Chime, 0.07, 3, 5, 8).After(0.08) + Sparkle(0.8, 18).After(0.15)).Room(1, 0.25)),

        new("place-built", 1, -19, PlaceBuilt),
        new("level-up", 1, -19, LevelUp),
        new("mission-done", 1, -19, () => Together((0, Run(Kalimba, 0.12, 3, 5, 7)), (0.36, Chord(Kalimba, 5, 8, 10)), (0.36, Note(Chime, 13) * 0.2)).Room(1.1, 0.25)),
    ];

    /// <summary>Something small calls from where it lies.</summary>
    private static Sound Glint(int low, int high) => (Note(Chime, low, 0.6) * 0.6 + Note(Chime, high, 0.7).After(0.16)).Room(1.2, 0.35);

    /// <summary>A proud little fanfare.</summary>
    private static Sound PlaceBuilt() => Together(
        (0, Horns((0, 0.13, 1), (0.16, 0.13, 1), (0.32, 0.13, 2), (0.48, 0.9, 3))),
        (0, Thump() * 0.4),
        (0.48, Thump()),
        (0.48, Chord(Chime, 5, 7, 8) * 0.5)).Room(1.2, 0.25);

    /// <summary>
    /// The run starts its last note at 0.42 s, just before the horns enter at 0.5. Their third
    /// chord comes 0.48 s later, at 0.98, together with the loud thump and the chime chord, so
    /// these times have to be moved together.
    /// </summary>
    private static Sound LevelUp() => Together(
        (0, Run(Marimba, 0.06, 0, 1, 2, 3, 5, 6, 7, 8) * 0.7),
        (0.5, Horns((0, 0.2, 1), (0.24, 0.2, 2), (0.48, 1.2, 3))),
        (0.5, Thump() * 0.6),
        (0.98, Thump()),
        (0.98, Chord(Chime, 5, 8, 10) * 0.5),
        (1, Sparkle(1, 26))).Room(1.4, 0.28);

    /// <summary>Notes one after the other, ever firmer.</summary>
    private static Sound Run(Mode[] thing, double pace, params int[] steps) =>
        Together([.. steps.Select((step, i) => (i * pace, Note(thing, step) * (0.6 + 0.4 * (i + 1) / steps.Length)))]);

    /// <summary>
    /// Each note starts 12 ms after the one before, so the chord sounds gently strummed instead of
    /// struck as one block.
    /// </summary>
    private static Sound Chord(Mode[] thing, params int[] steps) => Together([.. steps.Select((step, i) => (i * 0.012, Note(thing, step) * 0.6))]);

    /// <summary>
    /// The cast drops the fraction, so draws from 13 up to 19 land on whole steps, from 13 (about
    /// 2349 Hz) to 18 (about 4699 Hz). The volume sinks from 0.09 at t = 0 to 0.027 at t = 1.
    /// </summary>
    private static Sound Sparkle(double seconds, int count) =>
        Scatter(seconds, count, t => Chime.Struck(Scale((int)Between(13, 19)), 0.2, 0.4) * (0.09 * (1 - 0.7 * t)));

    private static Sound Thump() => Tone([(0, 150), (0.05, 78)], 0.3).Decay(0.28, 0.003) * 0.7;

    /// <summary>Four soft horns on the notes of G major.</summary>
    /// <param name="notes">When, how long, and which note of the chord is on top.</param>
    private static Sound Horns(params (double At, double Seconds, int Top)[] notes)
    {
        // Four neighbouring entries sound at once, so Top may run from 0 to 4; anything else reads
        // outside the array.
        int[] chord = [-5, -3, -2, 0, 2, 3, 5, 7]; // G B D twice, and once more
        // A horn rings 0.15 s past its length and the last voice starts 0.018 s late, so 0.2 s of
        // room holds both. At least one note is needed, as Max throws on an empty list.
        var choir = Sound.Silence(notes.Max(note => note.At + note.Seconds) + 0.2);
        // Voices go from the top note down: a Top of 1 plays steps 2, 0, -2 and -3. The delay of 6
        // ms a voice keeps the four from sounding like one instrument.
        foreach (var (at, seconds, top) in notes)
            for (var voice = 0; voice < 4; voice++)
                choir.Add(Horn(Scale(chord[top + 3 - voice]), seconds), at + voice * 0.006, 0.3);
        return choir;
    }

    /// <summary>
    /// The filter opens to 4.5 times the pitch in 0.07 s and then closes to twice the pitch, which
    /// gives the brassy start. The added 0.15 s is used up by the fade, so the note holds for its
    /// full length.
    /// </summary>
    private static Sound Horn(double hertz, double seconds) =>
        Buzz(Contour.Through([(0, hertz * 0.985), (0.05, hertz)]).Wobble(5, 0.003), seconds + 0.15, 1.1, 16)
            .LowPass([(0, hertz * 1.2), (0.07, hertz * 4.5), (seconds + 0.15, hertz * 2)]).Fade(0.035, 0.15);
}
