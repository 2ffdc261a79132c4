using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws things by one context: a mesh that is there many times with a call of its own, and all the others together with a few.</summary>
internal sealed unsafe class BatchPainter
{
    public const uint First = 7; // the attribute that tells where the instances begin, as in world.glsl
    private const int Portion = 50_000; // triangles: twice as many may be too much for one piece of a driver's work

    private readonly Graphics _graphics;
    private readonly GL _gl;
    private readonly MeshStore _store;
    private readonly Medley _medley;
    private VertexSource? _described;
    private Shader _begin, _used;
    private int _untold; // triangles

    /// <param name="context">0 for the main context. Each of the others makes its painter itself.</param>
    public BatchPainter(Graphics graphics, MeshStore store, int context)
    {
        _graphics = graphics;
        _gl = graphics.Gl;
        _store = store;
        _medley = new(_gl);
        Context = context;
        Switches = context == 0 ? graphics.Switches : new(_gl);
        _gl.PolygonOffset(factor: 1.5f, units: 2); // for shadows, or a surface would shade itself
        if (context > 0) _gl.BindVertexArray(_gl.GenVertexArray());
    }

    public int Context { get; }

    public Switches Switches { get; }

    /// <summary>Of one picture.</summary>
    public int DrawCalls { get; set; }
    public long Triangles { get; private set; }

    /// <summary>Another picture begins, and any buffer may have become another one.</summary>
    public void Begin()
    {
        DrawCalls = 0;
        Triangles = 0;
        _described = null;
        _medley.Clear(); // something went wrong in the last one
    }

    /// <summary>Contexts share everything but arrays. Beside the main one each has a single array, to which it describes whatever comes next.</summary>
    public void Bind(VertexSource source)
    {
        if (Context == 0) _gl.BindVertexArray(source.Array);
        else if (source != _described) (_described = source).Describe(_graphics);
    }

    /// <summary>Beside the main context, a program takes its textures at once, and not when others may have their turn.</summary>
    public void Use(in Shader shader)
    {
        if (Context == 0) _gl.UseProgram(shader.Id);
        else if (shader != _used)
        {
            using var _ = _graphics.Turn.Take();
            _gl.UseProgram((_used = shader).Id);
            DrawNothing();
        }
    }

    /// <summary>A piece of work with all the textures that any program will look at, so that its list stays as it is. It is the caller's turn.</summary>
    public void BeginPiece(in Shader begin)
    {
        _gl.UseProgram((_begin = _used = begin).Id);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        _untold = 0;
    }

    private void DrawNothing()
    {
        var pass = Switches.Now;
        Switches.Begin(Manner.Unseen);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        Switches.Begin(pass);
    }

    /// <summary>What stays of things that fade.</summary>
    public void DrawCut(List<Batch> batches, InstanceTable instances, in Shader shader, in Manner manner)
    {
        if (!batches.Exists(static batch => batch.Fades)) return;
        Switches.Begin(manner);
        DrawAll(batches, instances, ViewKind.Still, shader, fades: true);
    }

    public void DrawAll(
        List<Batch> batches, InstanceTable instances, ViewKind kind, in Shader shader, Surface surface = Surface.Whole, bool fades = false)
    {
        foreach (var batch in batches)
        {
            if (batch.Kind != kind || batch.Fades != fades || batch.Shape.Part(surface) is not { Length: > 0 } part) continue;
            var triangles = (int)part.Length / 3;
            Triangles += triangles * batch.Count;
            if (!HasRoom(batch.Count, triangles)) DrawMedley(shader);
            if (instances.NumberInMesh(batch) is >= 0 and var number && number + batch.Count <= Medley.MostInstances)
            {
                Take(batch.Count, triangles);
                for (var i = 0; i < batch.Count; i++) _medley.Add(batch.Model, part, number + i);
                continue;
            }
            for (int done = 0, next; done < batch.Count; done += next)
            {
                next = Take(batch.Count - done, triangles);
                Draw(batch with { First = batch.First + done }, shader, next, surface);
            }
        }
        DrawMedley(shader);
    }

    public void Draw(in Batch batch, in Shader shader, int count = 1, Surface surface = Surface.Whole)
    {
        var (model, part) = (batch.Model, batch.Shape.Part(surface));
        Use(shader);
        _gl.VertexAttribI1(First, batch.First);
        Bind(model.Source);
        _gl.DrawElementsInstancedBaseVertex(
            PrimitiveType.Triangles,
            part.Length,
            DrawElementsType.UnsignedShort,
            (void*)part.Offset,
            (uint)count,
            model.FirstVertex);
        DrawCalls++;
    }

    private void DrawMedley(in Shader shader)
    {
        if (_medley.IsEmpty) return;
        Use(shader);
        Bind(_store.Source);
        DrawCalls += _medley.Draw();
    }

    /// <summary>
    /// How many of these instances may be drawn now. Where the processor draws, its other cores begin with a portion while this one tells them
    /// the next. Left to itself a driver would begin another piece in the middle of a call, when others may have their turn.
    /// </summary>
    public int Take(int count, int triangles)
    {
        if (!HasRoom(count, triangles)) Hurry();
        if (Context > 0) count = Math.Clamp(Portion / triangles, 1, count);
        _untold += count * triangles;
        return count;
    }

    /// <summary>The driver may begin with what it has heard so far.</summary>
    public void Hurry()
    {
        _untold = 0;
        if (Context == 0) _gl.Flush();
        else
        {
            using var _ = _graphics.Turn.Take();
            _gl.Flush();
            BeginPiece(_begin);
        }
    }

    private bool HasRoom(int count, int triangles) => _untold == 0 || _untold + count * triangles <= Portion;
}
