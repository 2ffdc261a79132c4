namespace Engine;

/// <summary>Changes how its object and everything below it is seen.</summary>
public abstract class Lens : Component
{
    protected internal abstract View Look(View view, Rect box);
}
