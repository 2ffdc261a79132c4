using System.Runtime.InteropServices;

namespace Engine;

/// <summary>All that shows one mesh: views of objects, and scenery that never moves.</summary>
internal sealed class ViewGroup(Mesh mesh, ViewKind kind)
{
    private const int Usual = 32;

    private readonly List<View> _views = new(Usual);
    private readonly List<ScatteredView> _scattered = [];

    public Mesh Mesh => mesh;
    public ViewKind Kind => kind;

    /// <summary>The mesh on the graphics card, once it has been drawn.</summary>
    public Model? Model { get; set; }

    public ReadOnlySpan<View> Views => CollectionsMarshal.AsSpan(_views);
    public ReadOnlySpan<ScatteredView> Scattered => CollectionsMarshal.AsSpan(_scattered);

    public void Add(View view)
    {
        view.Group = this;
        view.Place = _views.Count;
        _views.Add(view);
    }

    public void Remove(View view)
    {
        var last = _views[^1];
        _views[view.Place] = last;
        last.Place = view.Place;
        _views.RemoveAt(_views.Count - 1);
        view.Group = null;
        view.Place = -1;
    }

    public void Add(ScatteredView view) => _scattered.Add(view);

    public void Remove(ScatteredView view) => _scattered.Remove(view);
}
