namespace Engine;

/// <summary>One opacity for everything below, and whether the pointer can reach it.</summary>
public sealed class Group : Lens
{
    public float Opacity { get; set; } = 1;

    /// <summary>Grey things look as if nothing could be done with them.</summary>
    public float Grey { get; set; }

    /// <summary>Otherwise the pointer reaches what lies beneath.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Otherwise it catches the pointer, but nothing in it answers.</summary>
    public bool Responds { get; set; } = true;

    protected internal override Sight Look(Sight sight, Rect box) =>
        sight with { Opacity = sight.Opacity * Math.Clamp(Opacity, 0, 1), Grey = MathF.Max(sight.Grey, Grey) };
}
