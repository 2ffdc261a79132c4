using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws things by one context: a mesh that is there many times with a call of its own, and all the others together with a few.</summary>
internal sealed unsafe class BatchPainter
{
    public const uint First = 7; // the attribute that tells where the instances begin, as in world.glsl
    private const int Portion = 50_000; // triangles

    private static readonly Lock FirstUse = new();

    private readonly Graphics _graphics;
    private readonly GL _gl;
    private readonly MeshStore _store;
    private readonly Medley _medley;
    private readonly HashSet<uint> _known = [];
    private VertexSource? _described;
    private long _untold;

    /// <param name="context">0 for the main context. Each of the others makes its painter itself.</param>
    public BatchPainter(Graphics graphics, MeshStore store, int context)
    {
        _graphics = graphics;
        _gl = graphics.Gl;
        _store = store;
        _medley = new(_gl);
        Context = context;
        if (context > 0) _gl.BindVertexArray(_gl.GenVertexArray());
    }

    public int Context { get; }

    /// <summary>Of one picture.</summary>
    public int DrawCalls { get; set; }
    public long Triangles { get; private set; }

    /// <summary>Another picture begins, and any buffer may have become another one.</summary>
    public void Begin()
    {
        DrawCalls = 0;
        Triangles = 0;
        _described = null;
    }

    /// <summary>Contexts share everything but arrays. Beside the main one each has a single array, to which it describes whatever comes next.</summary>
    public void Bind(VertexSource source)
    {
        if (Context == 0) _gl.BindVertexArray(source.Array);
        else if (source != _described) (_described = source).Describe(_graphics);
    }

    /// <summary>Drivers make a program ready for each context when it first draws, and some stumble if two contexts ask for that at once.</summary>
    public void Use(in Shader shader)
    {
        _gl.UseProgram(shader.Id);
        if (Context == 0 || !_known.Add(shader.Id)) return;
        lock (FirstUse) DrawNothing();
    }

    /// <summary>
    /// Drivers put a texture in order when somebody first looks at it after a change, and they crash if two contexts do so at once.
    /// So one of them looks at all that these programs will look at, before the others begin.
    /// </summary>
    public void Settle(SolidShaders shaders)
    {
        Bind(_store.Source);
        foreach (var shader in shaders.All)
        {
            _gl.UseProgram(shader.Id);
            DrawNothing();
        }
    }

    private void DrawNothing()
    {
        _gl.Enable(EnableCap.RasterizerDiscard);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        _gl.Disable(EnableCap.RasterizerDiscard);
    }

    public void DrawAll(List<Batch> batches, InstanceTable instances, ViewKind kind, in Shader shader, Surface surface = Surface.Whole)
    {
        foreach (var batch in batches)
        {
            if (batch.Kind != kind || batch.Shape.Part(surface) is not { Length: > 0 } part) continue;
            if (batch.Count <= Medley.MostInstances && instances.IsFoundByMesh(batch)) _medley.Add(batch.Model, part, batch.Count);
            else Draw(batch, shader, batch.Count, surface);
            Triangles += part.Length / 3 * batch.Count;
            if ((_untold += part.Length / 3 * batch.Count) <= Portion) continue;
            DrawMedley(shader);
            Hurry();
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

    /// <summary>Where the processor draws, its other cores begin with what they have heard so far, while this one tells them the rest.</summary>
    public void Hurry()
    {
        if (Context == 0) _gl.Flush(); // strips have their neighbours for that
        _untold = 0;
    }
}
