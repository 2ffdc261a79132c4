namespace Engine;

/// <summary>All canvases of a running game in the order in which they lie on each other: lays them out, and passes on what the pointer does.</summary>
public sealed class Interface
{
    private readonly World _world;
    private readonly List<Canvas> _canvases = [];
    private readonly List<Sprite> _known = [];
    private readonly Dictionary<char, Sprite> _inline = [];
    private bool _isSorted;

    internal Interface(World world)
    {
        _world = world;
        Pointer = new Pointer(world, this);
        world.Frame.On(Phase.Input, Pointer.Step);
        world.Frame.On(Phase.Layout, LayOut);
    }

    /// <summary>From the lowest to the highest.</summary>
    public IReadOnlyList<Canvas> Canvases => _canvases;

    public Pointer Pointer { get; }

    /// <summary>Pixels for each unit of a usual screen.</summary>
    public float Scale => Canvas.ScaleIn(_world.Input.Size);

    public Font Font => field ??= new Font();

    /// <summary>Has other words for a text, or none.</summary>
    public Func<string, string?>? Reword { get; set; }

    internal IReadOnlyList<Sprite> Known => _known;

    /// <summary>Changes with the recipes of the known pictures.</summary>
    internal string Stamp { get; private set; } = "";

    /// <summary>
    /// Pictures that are to be ready when they are first needed, the most urgent first, and those that can stand inside a text as a character.
    /// </summary>
    public void Know(IEnumerable<Sprite> sprites, string stamp = "")
    {
        Stamp += stamp;
        foreach (var sprite in sprites)
        {
            _known.Add(sprite);
            if (sprite.Inline != default) _inline[sprite.Inline] = sprite;
        }
    }

    public Sprite? Inline(char character) => character >= Sprite.FirstInline ? _inline.GetValueOrDefault(character) : null;

    internal void Add(Canvas canvas)
    {
        if (!canvas.IsOutermost) return;
        _canvases.Add(canvas);
        Reorder();
    }

    /// <summary>A canvas has another order, or the tree of objects has changed.</summary>
    internal void Reorder() => _isSorted = false;

    internal void Remove(Canvas canvas) => _canvases.Remove(canvas);

    /// <summary>Sorted by insertion: almost always they are in order already.</summary>
    internal void Sort()
    {
        if (_isSorted) return;
        _isSorted = true;
        for (var i = 1; i < _canvases.Count; i++)
            for (var j = i; j > 0 && _canvases[j].IsBelow(_canvases[j - 1]); j--)
                (_canvases[j], _canvases[j - 1]) = (_canvases[j - 1], _canvases[j]);
    }

    private void LayOut()
    {
        Sort();
        for (var i = 0; i < _canvases.Count; i++) _canvases[i].LayOutAsOutermost();
    }
}
