/*
 * Finds the look for exactly the given level; the first match counts, and without one the result
 * is null.
 */
namespace GameModules.BreakableSystem;

public sealed record DemolitionToolVisualConfig(params VisualLevel[] Visuals)
{
    public VisualLevel? Of(int level)
    {
        foreach (var visual in Visuals)
            if (visual.Level == level) return visual;
        return null;
    }
}
