namespace Engine;

/// <summary>Changes how its object and everything below it is seen.</summary>
public abstract class Lens : Component
{
    protected internal abstract Sight Look(Sight sight, Rect box);
}
