using static Content.Sounds.Chance;
using static Content.Sounds.Sources;

namespace Content.Sounds;

/// <summary>Throats and mouths, of people and of animals.</summary>
public static class Voices
{
    // The first two resonances of the mouth for each vowel, in hertz.
    private static readonly (double, double)[] Vowels = [(700, 1150), (560, 900), (420, 800), (480, 1700), (350, 1900), (550, 1400)];

    /// <summary>Someone says something that nobody can understand.</summary>
    /// <param name="melody">How the pitch goes, relative to the voice.</param>
    public static Sound Mumble(double hertz, int syllables, double pace, Contour melody, double roughness = 0)
    {
        var seconds = syllables * pace + 0.15;
        var volume = new List<(double, double)> { (0, 0) };
        var (low, high) = (new List<(double, double)>(), new List<(double, double)>());
        var time = 0.02;
        for (var i = 0; i < syllables; i++)
        {
            var length = Near(pace, 0.25);
            var vowel = Vowels[(int)Between(0, Vowels.Length - 0.01)];
            var strength = Between(0.6, 1);
            volume.AddRange([(time, 0.12), (time + length * 0.3, strength), (time + length * 0.7, strength * 0.8)]);
            low.AddRange([(time, 260), (time + length * 0.3, vowel.Item1), (time + length * 0.8, vowel.Item1)]); // lips closed, then open
            high.AddRange([(time, 1000), (time + length * 0.3, vowel.Item2), (time + length * 0.8, vowel.Item2)]);
            time += length;
        }
        volume.Add((Math.Min(time + 0.08, seconds), 0));
        var pitch = new Contour(t => hertz * melody.At(t / seconds)).Wobble(5.3, 0.02).Wobble(8.7, 0.012);
        if (roughness > 0) pitch = pitch.Wobble(31, roughness);
        return Buzz(pitch, seconds, 1.1)
            .Through(0.05, (Contour.Through([.. low]), 6, 1), (Contour.Through([.. high]), 8, 0.5), (2500, 8, 0.12))
            .LowPass(2600).Shape(Contour.Through([.. volume])).Fade(0.01, 0.05);
    }
}
