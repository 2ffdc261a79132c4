/*
 * Mixes short hits from noise, tones and struck materials, in the shape that a player's Strikes
 * expects. No method here reads its parameters: pitch and length are fixed in each recipe, and the
 * gap between x and o comes from the strength, 1 or 0.5, that Notation gives the note.
 */
using static Content.Sounds.Materials;
using static Content.Sounds.Sources;

namespace Content.Sounds;

/// <summary>Light percussion that never covers a tune.</summary>
public static class Drums
{
    public static Sound Kick(double hertz, double strength, double seconds) => Tone([(0, 120), (0.04, 62)], 0.25).Decay(0.22, 0.003) + Noise(0.02).LowPass(900).Decay(0.015) * 0.15;
    public static Sound Brush(double hertz, double strength, double seconds) => Noise(0.16).BandPass(2400, 0.6).Decay(0.15, 0.01) + Tone(185, 0.08).Decay(0.07) * 0.25;
    public static Sound Snap(double hertz, double strength, double seconds) => Noise(0.1).BandPass(1900, 2.2).Decay(0.08, 0.001) + Timber.Struck(1150, 0.5, 0.4) * 0.3;
    /// <summary>
    /// The shape is back at zero at 0.09, just where the noise ends, so change both together.
    /// </summary>
    public static Sound Shaker(double hertz, double strength, double seconds) => Noise(0.09).BandPass(6200, 1.2).Shape([(0, 0), (0.025, 1), (0.09, 0)]);
    public static Sound Block(double hertz, double strength, double seconds) => Timber.Struck(820, 0.4);
    public static Sound Triangle(double hertz, double strength, double seconds) => Chime.Struck(3950, 0.5, 0.5);
    public static Sound Tom(double hertz, double strength, double seconds) => Tone([(0, 105), (0.08, 72)], 0.7).Decay(0.65, 0.006) + Noise(0.04).LowPass(500).Decay(0.03) * 0.2;
}
