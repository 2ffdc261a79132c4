using System.Numerics;

namespace Engine;

/// <summary>Gives the children of its object their places. Those that are switched off or free are not counted.</summary>
public abstract class Layout : Component
{
    private protected void Change() => Object?.Find<Rectangle>()?.Change();

    internal abstract Vector2 Measure(IReadOnlyList<Rectangle> children, float room);

    internal abstract void Arrange(IReadOnlyList<Rectangle> children, Rect inner);

    private protected static bool Counts(Rectangle child) => child.Object.Active && !child.IsFree;

    private protected static int Count(IReadOnlyList<Rectangle> children)
    {
        var count = 0;
        for (var i = 0; i < children.Count; i++)
            if (Counts(children[i])) count++;
        return count;
    }
}
