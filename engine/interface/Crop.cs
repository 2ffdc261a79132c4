namespace Engine;

/// <summary>Nothing below it is seen, or found by the pointer, outside of its box. It must not be turned.</summary>
public sealed class Crop : Lens
{
    protected internal override Sight Look(Sight sight, Rect box) => sight.Within(box);
}
