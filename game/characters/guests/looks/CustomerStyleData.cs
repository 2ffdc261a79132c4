namespace GameCore.Gameplay.AI;

/// <summary>How a guest may be coloured.</summary>
/// <param name="Material">Replaces the colours of the clothes; none keeps them.</param>
/// <param name="Tint">Colours those parts that take a tint.</param>
public sealed record CustomerStyleData(Material? Material = null, Color? Tint = null);
