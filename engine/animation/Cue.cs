namespace Engine;

/// <summary>The name by which a figure is asked for a movement, or told something that its movements depend on.</summary>
public readonly record struct Cue(string Name)
{
    public override string ToString() => Name;
}
