using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The room that an object takes on a canvas. Its parent asks how large it wants to be and gives it a place; without a
/// <see cref="Layout"/> children lie over one another, each where its anchor says. The object's own position, scale and
/// rotation add to that place, so everything that moves objects works here, too. As in the world, y points up.
/// </summary>
public sealed class Rectangle : Component
{
    /// <summary>As large as the content; all the room there is.</summary>
    public const float Fit = -2, Fill = -1;

    internal const float Endless = 1e5f; // what lies free or is scrolled may be larger than its parent

    private readonly List<Rectangle> _children = [];
    private Graphic[] _graphics = []; // arrays, as most are empty or short, and all are walked in every frame
    private Lens[] _lenses = [];
    private Group? _group;
    private int _sorted; // how many components of its object are in these lists
    private Layout? _layout;
    private (float Room, Vector2 Size) _wanted = (float.NaN, default), _alsoWanted = (float.NaN, default); // for the last two rooms asked for
    private bool _isOld = true, _areChildrenOld = true;

    public float Width { get; set => Set(ref field, value); } = Fit;
    public float Height { get; set => Set(ref field, value); } = Fit;

    /// <summary>The share of the parent's free room to the left of it and below it; both 0.5 is the middle.</summary>
    public Vector2 Anchor { get; set => Set(ref field, value); } = new(0.5f);

    /// <summary>The point, as a share of its size, that its position speaks of and that it turns and grows about.</summary>
    public Vector2 Pivot { get; set => Set(ref field, value); } = new(0.5f);

    /// <summary>Room between its edges and its children: left, top, right, bottom.</summary>
    public Vector4 Padding { get; set => Set(ref field, value); }

    /// <summary>Layouts pass it by; it lies where its anchor says.</summary>
    public bool IsFree { get; set => Set(ref field, value); }

    /// <summary>The size that the last layout gave it.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>How far it stands from the place that the layout gave it.</summary>
    public Vector2 Position
    {
        get => new(Object.OwnPosition.X, Object.OwnPosition.Y);
        set => Object.OwnPosition = new(value, Object.LocalPosition.Z);
    }

    /// <summary>Its room as seen from its pivot, y down.</summary>
    public Rect Box { get; private set; }

    public Rectangle? Parent => Object.Parent?.Find<Rectangle>();

    /// <summary>Those directly below it that have room on the canvas, in the order in which they are drawn.</summary>
    public IReadOnlyList<Rectangle> Children => _areChildrenOld ? FindChildren() : _children;

    private ReadOnlySpan<Rectangle> Below => CollectionsMarshal.AsSpan(_areChildrenOld ? FindChildren() : _children);

    /// <summary>The upright box of pixels that it takes on the window.</summary>
    public Rect OnWindow => Sight.OnWindow(Box);

    /// <summary>How much of it is to be seen now, with all that it lies in.</summary>
    public float Opacity => Sight.Opacity;

    /// <summary>How it is seen, with all that lies on the way from the window to it.</summary>
    internal Sight Sight => Enter(Parent?.Sight ?? Object.FindAbove<Canvas>()?.Sight ?? new(Matrix3x2.Identity, default));

    internal Group? Group
    {
        get
        {
            Sort();
            return _group;
        }
    }

    /// <summary>From its parent, with y down as on the window.</summary>
    private Vector2 Offset => Object.LocalPosition.AsVector2() * new Vector2(1, -1);

    /// <summary>Neither turned, nor scaled, nor seen through a lens.</summary>
    private bool IsOnlyMoved
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        get => _lenses.Length == 0 && Object.LocalRotation == Quaternion.Identity && Object.LocalScale == Vector3.One;
    }

    /// <summary>It has been laid out or measured since it last changed, also while it was switched off.</summary>
    private bool IsKnown => !_isOld || !float.IsNaN(_wanted.Room);

    private Graphic[] Graphics
    {
        get
        {
            Sort();
            return _graphics;
        }
    }

    private Rect Inner => new(Box.X + Padding.X, Box.Y + Padding.Y, Size.X - Padding.X - Padding.Z, Size.Y - Padding.Y - Padding.W);

    /// <summary>Something about its size or its content is different: it is laid out again before the next picture.</summary>
    public void Change()
    {
        for (var one = this; one is { IsKnown: true }; one = one.Parent) one.Forget();
    }

    /// <summary>Lays out everything on its canvas now, for those who need to know sizes at once.</summary>
    public void Rebuild() => Object.FindAbove<Canvas>()?.LayOut();

    /// <summary>Its size as of now, even if it was made in this frame or is switched off, where no layout reaches it.</summary>
    public Vector2 MeasureNow()
    {
        Rebuild();
        return _isOld ? Measure(Parent?.Size.X ?? Endless) : Size;
    }

    /// <summary>A point of the window, in pixels, as seen from the pivot, y up.</summary>
    public Vector2 FromWindow(Vector2 pixel) =>
        Matrix3x2.Invert(Sight.Place, out var back) ? Vector2.Transform(pixel, back) * new Vector2(1, -1) : default;

    /// <summary>Where on the window a point is, given as seen from the pivot, y up.</summary>
    public Vector2 ToWindow(Vector2 point) => Vector2.Transform(point * new Vector2(1, -1), Sight.Place);

    /// <summary>The size it wants when there is this much room from side to side.</summary>
    public Vector2 Measure(float room)
    {
        if (_wanted.Room == room) return _wanted.Size;
        if (_alsoWanted.Room == room) return _alsoWanted.Size;
        var width = Width >= 0 ? Width : room;
        var content = MeasureContent(width - Padding.X - Padding.Z) + new Vector2(Padding.X + Padding.Z, Padding.Y + Padding.W);
        _alsoWanted = _wanted;
        _wanted = (room, new(Width >= 0 ? Width : Width == Fill ? room : content.X, Height >= 0 ? Height : content.Y));
        return _wanted.Size;
    }

    /// <summary>Paints whatever sticks out of it once more, over what has been painted around it since.</summary>
    public void PaintOutside(Brush brush) => PaintOutside(brush, OnWindow.Grow(1), Sight); // less is nothing to be seen

    /// <summary>Gives it its room, a box as seen from the parent's pivot.</summary>
    internal void Place(Rect box)
    {
        var place = new Vector3(box.X + Pivot.X * box.Width, -box.Y - (1 - Pivot.Y) * box.Height, 0);
        Object.LocalPosition += place - Object.LaidOutPosition;
        Object.LaidOutPosition = place;
        Resize(box.Size);
    }

    internal void Resize(Vector2 size)
    {
        if (!_isOld && size == Size) return;
        Size = size;
        Box = new(-Pivot.X * size.X, (Pivot.Y - 1) * size.Y, size.X, size.Y);
        _isOld = false;
        _layout = Object.Find<Layout>();
        var inner = Inner;
        _layout?.Arrange(Children, inner);
        foreach (var child in Below)
            if (child.Object.Active && (_layout == null || child.IsFree)) child.PlaceByAnchor(inner);
        foreach (var graphic in Graphics) graphic.Fit(inner.Size);
    }

    internal void Paint(Brush brush, in Sight outer)
    {
        if (!Object.IsActive) return;
        if (Below.IsEmpty && Graphics is [var only] && IsOnlyMoved) // most are such leaves, which need no sight of their own
        {
            if (!only.IsWorking) return;
            brush.Sight = outer.Moved(Offset);
            only.Paint(brush, Box);
        }
        else PaintInside(brush, Enter(outer));
    }

    /// <summary>Paints what is on it, then its children.</summary>
    internal void PaintInside(Brush brush, in Sight sight)
    {
        if (sight.IsFaded || sight.Clip.Width <= 0 || sight.Clip.Height <= 0) return;
        foreach (var graphic in Graphics)
        {
            if (!graphic.IsWorking) continue;
            brush.Sight = sight;
            graphic.Paint(brush, Box);
        }
        foreach (var child in Below) child.Paint(brush, sight);
    }

    private void PaintOutside(Brush brush, Rect within, in Sight sight)
    {
        foreach (var child in Below)
        {
            if (!child.Object.IsActive) continue;
            var inside = child.Enter(sight);
            var box = inside.OnWindow(child.Box);
            if (within.Contains(new(box.X, box.Y)) && within.Contains(new(box.Right, box.Bottom))) child.PaintOutside(brush, within, inside);
            else child.Paint(brush, sight);
        }
    }

    /// <summary>What its parent's sight becomes for it and for all that is on it.</summary>
    internal Sight Enter(Sight sight)
    {
        Sort();
        if (IsOnlyMoved) return sight.Moved(Offset);
        var offset = Offset;
        var rotation = Object.LocalRotation;
        var scale = Object.LocalScale;
        Vector3 right = Vector3.Transform(Vector3.UnitX, rotation) * scale.X, up = Vector3.Transform(Vector3.UnitY, rotation) * scale.Y;
        sight = sight with { Place = new Matrix3x2(right.X, -right.Y, -up.X, up.Y, offset.X, offset.Y) * sight.Place };
        foreach (var lens in _lenses)
            if (lens.IsWorking) sight = lens.Look(sight, Box);
        return sight;
    }

    internal override void OnChildrenChanged()
    {
        _areChildrenOld = true;
        Change();
    }

    protected override void OnEnabled() => Parent?.Change();

    protected override void OnDisabled() => Parent?.Change();

    private List<Rectangle> FindChildren()
    {
        _areChildrenOld = false;
        _children.Clear();
        for (var i = 0; i < Object.Children.Count; i++)
            if (Object.Children[i].Find<Rectangle>() is { } child) _children.Add(child);
        return _children;
    }

    private void PlaceByAnchor(Rect inner)
    {
        var size = Measure(IsFree && Width == Fit ? Endless : inner.Width);
        if (Height == Fill) size.Y = inner.Height;
        var left = Anchor.X * (inner.Width - size.X);
        var top = (1 - Anchor.Y) * (inner.Height - size.Y);
        Place(new(inner.X + left, inner.Y + top, size.X, size.Y));
    }

    private Vector2 MeasureContent(float room)
    {
        _layout = Object.Find<Layout>();
        var size = _layout?.Measure(Children, room) ?? default;
        foreach (var graphic in Graphics) size = Vector2.Max(size, graphic.Measure(room));
        if (_layout != null) return size;
        foreach (var child in Below)
            if (child.Object.Active && !child.IsFree) size = Vector2.Max(size, child.Measure(room));
        return size;
    }

    /// <summary>Takes in the components that its object has got since the last time. None ever leaves.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void Sort()
    {
        if (_sorted < Object.Components.Length) TakeIn(); // hardly ever, and asked for all the time
    }

    private void TakeIn()
    {
        for (var all = Object.Components; _sorted < all.Length; _sorted++)
        {
            if (all[_sorted] is Graphic graphic) _graphics = [.. _graphics, graphic];
            else if (all[_sorted] is Lens lens) _lenses = [.. _lenses, lens];
            if (all[_sorted] is Group group) _group ??= group;
        }
    }

    private void Forget()
    {
        _isOld = true;
        _wanted.Room = float.NaN;
        _alsoWanted.Room = float.NaN;
    }

    private void Set<T>(ref T field, T value) where T : struct, IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        Change();
    }
}
