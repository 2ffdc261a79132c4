namespace Content.Templates;

/// <summary>The tool in the rider's hand. Its mesh is that of the tool level.</summary>
public static class Axe
{
    /// <summary>Metres around the rider.</summary>
    public const float Reach = 1.9f;

    public static Template Template { get; } = new("Axe", axe => axe.Add(new DemolitionTool
    {
        BreakableItemTrigger = axe.Add(new BreakableItemTrigger { Radius = Reach }),
        View = axe.Add(new View()),
        VfxRoot = axe.AddChild("Effects"),
    }));
}
