namespace Content.Art.Horses;

/// <summary>What lies under one texel of the sheet: a place on the resting horse.</summary>
public record struct Texel(Vector3 At, Vector3 Normal, Part Part)
{
    /// <summary>0 for an empty texel, 1 for one under a triangle, more for those that were filled from their neighbours.</summary>
    public byte Ring;

    /// <summary>For hair: which lock, and how far along it (0 to 1).</summary>
    public (int Lock, float Along) Hair;
}
