namespace Content.Sounds;

/// <summary>How one effect is made.</summary>
/// <param name="Takes">So many versions that differ a little, for sounds that come often.</param>
/// <param name="Level">Loudness of its loudest fifth of a second, in decibels.</param>
public sealed record Recipe(string Name, int Takes, double Level, Func<Sound> Make, bool Loops = false)
{
    public SoundClip Render(int take)
    {
        Chance.Begin(Name, take);
        var sound = Make();
        if (!Loops) sound = sound.HighPass(35).Trim().Fade(0.0005, 0.01);
        var volume = (float)Math.Pow(10, (Level - Loudness.Of(0.2, sound.Samples)) / 20);
        var middle = Loops ? sound.Samples.Average() : 0;
        foreach (ref var sample in sound.Samples.AsSpan()) sample = Mixer.Soft((sample - middle) * volume);
        return new(Takes > 1 ? $"{Name}-{take + 1}" : Name, Loops, sound.Samples);
    }
}
