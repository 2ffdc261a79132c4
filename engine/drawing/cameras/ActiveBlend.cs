namespace Engine;

/// <summary>A blend under way.</summary>
public sealed class ActiveBlend(VirtualCamera? from, VirtualCamera to, Blend blend)
{
    public VirtualCamera? From => from;
    public VirtualCamera To => to;
    public float Seconds => blend.Seconds;
    public float Elapsed { get; internal set; }
    public bool IsComplete => Elapsed >= Seconds || blend.Style == BlendStyle.Cut;

    internal float Share => IsComplete ? 1 : blend.At(Elapsed / Seconds);
}
