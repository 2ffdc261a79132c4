namespace Engine;

/// <summary>Nothing below it is seen, or found by the pointer, outside of its box. It must not be turned.</summary>
public sealed class Clip : Lens
{
    protected internal override View Look(View view, Rect box) => view.Within(box);
}
