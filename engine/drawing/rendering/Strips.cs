using System.Numerics;
using System.Runtime.ExceptionServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Something that is drawn in strips.</summary>
/// <param name="Colors">The textures that it is drawn to, in the order in which shaders write them. None if only the depths count.</param>
/// <param name="Draw">Runs on the strip's thread, with the things that are seen there.</param>
/// <param name="IsFirst">Nothing was drawn there before.</param>
internal readonly record struct StripJob(
    Handle[] Colors,
    uint Depths,
    Vector2 Size,
    Matrix4x4 View,
    List<Batch> Batches,
    Action<Strip> Draw,
    bool IsFirst)
{
    /// <summary>As pictures are, which begin with their upper line.</summary>
    public bool IsUpsideDown { get; init; }
}

/// <summary>
/// A driver without a card works out all corners of a context on the thread that calls it, while the other cores wait. So several
/// contexts draw at once, each a strip of the same picture.
/// </summary>
internal sealed class Strips
{
    private const int Most = 3; // more of them would take the cores that fill their pixels
    private const int PicturesATurn = 30;
    private const int Tile = 64; // pixels: drivers fill a picture in squares of this size, which no two strips may share

    /// <summary>All but those that the main context has bound for itself alone, and those that only the light looks at.</summary>
    private static readonly Unit[] LookedUp =
    [
        .. Enum.GetValues<Unit>()
            .Except([Unit.free, Unit.bones, Unit.materials, Unit.instances, Unit.firsts, Unit.depths, Unit.paints, Unit.forms]),
    ];

    private readonly Graphics _graphics;
    private readonly GL _gl;
    private readonly Strip[] _strips;
    private readonly FigureTable _figures;
    private readonly uint[] _textures = new uint[LookedUp.Length];
    private readonly List<StripJob> _jobs = [];
    private readonly int[] _ranks; // how many strips are quicker with their share than each

    private Strips(Graphics graphics, MeshStore store, List<SideThread> threads)
    {
        _graphics = graphics;
        _gl = graphics.Gl;
        _figures = new(graphics);
        _ranks = [.. Enumerable.Range(0, threads.Count)];
        _strips = [.. threads.Select((thread, i) => new Strip(graphics, store, this, thread, i))];
    }

    public int Count => _strips.Length;

    /// <summary>Of the last picture; what reaches into two strips counts twice.</summary>
    public long Triangles => _strips.Sum(static strip => strip.Painter.Triangles);

    /// <summary>What the strips are told of the picture.</summary>
    public FrameBlock Frame { get; private set; }
    public DrawList List { get; private set; } = null!;
    public int Picture { get; private set; }
    public Shader First { get; private set; }
    public List<StripJob> Jobs => _jobs;

    /// <summary>Null where a card draws, and where there are too few cores.</summary>
    public static Strips? Open(Graphics graphics, MeshStore store)
    {
        var count = Math.Min(Most, Environment.ProcessorCount / 2);
        if (!graphics.IsProcessor || count < 2) return null;
        List<SideThread> threads = [];
        while (threads.Count < count && graphics.OpenSide() is { } thread) threads.Add(thread);
        return threads.Count == 0 ? null : new(graphics, store, threads);
    }

    /// <summary>Another picture begins. The main context has everything bound that shaders look up.</summary>
    /// <param name="first">Takes every texture that is looked up.</param>
    public void Begin(in FrameBlock frame, DrawList list, in Shader first)
    {
        (Frame, List, First) = (frame, list, first);
        if (++Picture % PicturesATurn == 0) Compare();
        _jobs.Clear();
        _figures.Send(list); // once for all: whenever one changes a texture, the driver has all others take theirs again
        for (var i = 0; i < LookedUp.Length; i++)
        {
            _gl.Activate(LookedUp[i]);
            _textures[i] = (uint)_gl.GetInteger(LookedUp[i] == Unit.coats ? GetPName.TextureBinding2DArray : GetPName.TextureBinding2D);
        }
        _gl.Activate(Unit.free);
    }

    public void Add(in StripJob job) => _jobs.Add(job);

    /// <summary>Begins with everything that was added.</summary>
    public void Start()
    {
        _graphics.Slate!.Wipe();
        _gl.Flush(); // what they look up is there
        _graphics.Turn.Begin();
        foreach (var strip in _strips) strip.Begin();
    }

    /// <summary>Returns when it is drawn, or when nobody looks at the lists any more and something went wrong.</summary>
    public void Await()
    {
        _graphics.Turn.End();
        ExceptionDispatchInfo? fault = null;
        foreach (var strip in _strips)
        {
            try { strip.Await(); }
            catch (Exception error) { fault ??= ExceptionDispatchInfo.Capture(error); }
        }
        _jobs.Clear();
        fault?.Throw();
    }

    /// <summary>Binds for another context what is bound for the main one. Only so does it learn what has changed.</summary>
    public void BindTextures()
    {
        for (var i = 0; i < LookedUp.Length; i++)
        {
            _gl.Activate(LookedUp[i]);
            _gl.BindTexture(LookedUp[i] == Unit.coats ? TextureTarget.Texture2DArray : TextureTarget.Texture2D, _textures[i]);
        }
        _figures.Bind();
    }

    /// <summary>Where a strip begins in a picture of this width; the one after the last begins at its end.</summary>
    public int Edge(int strip, float width)
    {
        var tiles = ((int)width + Tile - 1) / Tile;
        var (each, left) = Math.DivRem(tiles, Count);
        var before = strip * each;
        for (var i = 0; i < strip; i++)
            if (_ranks[i] < left) before++;
        return Math.Min(before * Tile, (int)width);
    }

    /// <summary>Tiles rarely come out even. Those that are left go to the strips that have least to draw in theirs.</summary>
    private void Compare()
    {
        for (var i = 0; i < Count; i++)
        {
            _ranks[i] = 0;
            for (var other = 0; other < Count; other++)
                if ((_strips[other].Pace, other).CompareTo((_strips[i].Pace, i)) < 0) _ranks[i]++;
        }
        foreach (var strip in _strips) strip.Pace = TimeSpan.Zero;
    }
}
