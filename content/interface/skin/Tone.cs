namespace Content.Interface;

/// <summary>The colours of something raised: its face from top to bottom, its lower lip, and the edge of letters on it.</summary>
public readonly record struct Tone(Color Top, Color Bottom, Color Lip, Color Edge)
{
    public static Tone Of(uint top, uint bottom, uint lip, uint edge) => new(Color.Hex(top), Color.Hex(bottom), Color.Hex(lip), Color.Hex(edge));

    /// <summary>With a colour flashing over it. White leaves it as it is.</summary>
    public Tone Under(Color flash)
    {
        Vector4 tint = Color.Mix(Color.White, flash, 0.7f);
        return new(Top * tint, Bottom * tint, Lip * tint, Edge);
    }
}
