using Content.Art;

namespace Content.Templates;

/// <summary>The tool in the rider's hand. Its mesh is that of the tool level.</summary>
public static class Axe
{
    /// <summary>Metres around the rider.</summary>
    public const float Reach = 1.9f;

    private const float Longer = 0.55f; // metres, in the saddle

    public static Template Template(Kit kit) => new("Axe", axe => axe.Add(new DemolitionTool
    {
        BreakableItemTrigger = axe.Add(new BreakableItemTrigger { Radius = Reach }),
        View = axe.Add(new View()),
        LongHandle = axe.AddChild("Long handle", new(0, -Longer, 0)).With(new View { Mesh = kit.Pieces["tool_long_handle"] }).Off(),
        VfxRoot = axe.AddChild("Effects"),
    }));
}
