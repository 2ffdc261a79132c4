using System.Numerics;

namespace Engine;

/// <summary>
/// A layer of the interface, with its own place in the order of drawing. On the window 1080 units are its height, and a
/// narrow window shows everything smaller; in the world it stands where its object does, a unit being a metre times its scale.
/// A canvas that hangs below another one is a part of it.
/// </summary>
public sealed class Canvas : Component
{
    public const float Height = 1080;

    private const float UsualWidth = 1600;

    /// <summary>Higher ones lie on top; of equal ones the later in the tree.</summary>
    public int Order
    {
        get;
        set
        {
            field = value;
            if (IsWorking) World.Interface.Reorder();
        }
    }

    /// <summary>Stands in the world, where things can hide it.</summary>
    public bool IsInWorld { get; init; }

    /// <summary>Nothing in the world hides it: it is there to be read at once.</summary>
    public bool IsInFront { get; init; }

    /// <summary>Of one in the world.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>The width in units that its content needs.</summary>
    public float LeastWidth { get; set; } = UsualWidth;

    public Rectangle Rectangle => field ??= Object.Find<Rectangle>() ?? Object.Add(new Rectangle());

    /// <summary>Pixels for each unit.</summary>
    public float Scale => ScaleIn(World.Input.Size, LeastWidth);

    /// <summary>From the canvas's units to pixels of the window.</summary>
    internal Sight Sight
    {
        get
        {
            var size = World.Input.Size;
            return new(Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateTranslation(size / 2), new(0, 0, size.X, size.Y));
        }
    }

    /// <summary>Of a window of this size.</summary>
    internal static float ScaleIn(Vector2 window, float leastWidth = UsualWidth) => MathF.Min(window.Y / Height, window.X / leastWidth);

    public bool IsOutermost => Object.Parent?.FindAbove<Canvas>() == null;

    /// <summary>Brings every size and place on it up to date. Costs nothing while nothing has changed.</summary>
    public void LayOut()
    {
        if (Object.Parent?.FindAbove<Canvas>() is { } outer) outer.LayOut();
        else LayOutAsOutermost();
    }

    internal void LayOutAsOutermost() => Rectangle.Resize(IsInWorld ? Rectangle.Measure(LeastWidth) : World.Input.Size / Scale);

    protected override void OnEnabled() => World.Interface.Add(this);

    protected override void OnDisabled() => World.Interface.Remove(this);

    internal bool IsBelow(Canvas other) => Order != other.Order ? Order < other.Order : IsBefore(Object, other.Object);

    private static bool IsBefore(SceneObject one, SceneObject other)
    {
        var depth = Depth(one);
        var otherDepth = Depth(other);
        for (; depth > otherDepth; depth--) one = one.Parent!;
        for (; otherDepth > depth; otherDepth--) other = other.Parent!;
        while (one.Parent != other.Parent) (one, other) = (one.Parent!, other.Parent!);
        return one.SiblingIndex < other.SiblingIndex;
    }

    private static int Depth(SceneObject one)
    {
        var depth = 0;
        for (var above = one.Parent; above != null; above = above.Parent) depth++;
        return depth;
    }
}
