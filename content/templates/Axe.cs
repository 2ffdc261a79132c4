namespace Content.Templates;

/// <summary>The tool in the rider's hand. Its mesh is that of the tool level.</summary>
public static class Axe
{
    public static Template Template { get; } = new("Axe", axe => axe.Add(new DemolitionTool
    {
        BreakableItemTrigger = axe.Add(new BreakableItemTrigger { Radius = 1.5f }),
        View = axe.Add(new View()),
        VfxRoot = axe.AddChild("Effects"),
    }));
}
