using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws the land with its grass and flowers, of which only those in view are sent.</summary>
internal sealed unsafe class GroundPainter
{
    public const int HeightSize = 512, ShadeSize = GroundPlan.LampsSize;
    private const float Uneven = 1.5f; // metres by which a higher or lower ground may shift what is seen
    private const float Wide = 5; // metres: no triangle of the land is wider, and no terrace higher

    private static readonly SleepMap Awake = new();
    private static readonly (float From, float To) Nothing = (float.NegativeInfinity, float.NegativeInfinity);

    private readonly uint _map, _paving, _sleepTexture, _lamps, _heights, _heightsWhole;
    private readonly Graphics _graphics;
    private readonly GL _gl;
    private readonly GroundSheet _sheet, _farSheet;
    private readonly byte[] _slept = new byte[SleepMap.Size * SleepMap.Size];
    private GroundPlan? _plan;
    private Model? _land;
    private readonly (PlantBed Tufts, PlantBed Flowers)[] _beds; // for each context
    private readonly bool[] _isReady; // each context has used whatever draws kept paint
    private SleepMap? _sleep;
    private int _version = -1, _sleepVersion;
    private float[] _ends = []; // of each triangle, the greatest Z
    private int _dry; // how many come before those where there may be water
    private (float From, float To) _near, _far; // the paint of these stretches is kept
    private bool _isWaking;

    /// <param name="contexts">How many draw at the same time.</param>
    public GroundPainter(Graphics graphics, Shaders shaders, int contexts)
    {
        _beds = new (PlantBed, PlantBed)[contexts];
        _isReady = new bool[contexts];
        _graphics = graphics;
        _gl = graphics.Gl;
        _sheet = new(graphics, shaders);
        _farSheet = new(graphics, shaders, isFar: true);
        _map = _gl.GenTexture();
        _paving = _gl.GenTexture();
        _sleepTexture = graphics.Texture(InternalFormat.R8, SleepMap.Size, SleepMap.Size, PixelFormat.Red, PixelType.UnsignedByte, GLEnum.Linear);
        _lamps = graphics.Texture(InternalFormat.R8, GroundPlan.LampsSize, GroundPlan.LampsSize, PixelFormat.Red, PixelType.UnsignedByte, GLEnum.Linear);
        HeightTarget = MakeHeightTarget(out _heights, out _heightsWhole);
        ShadeTarget = MakeShadeTarget();
    }

    /// <summary>Whoever draws into it tells the shaders how high everything stands.</summary>
    public uint HeightTarget { get; }

    /// <summary>And here, how high things stand around each spot.</summary>
    public uint ShadeTarget { get; }

    /// <summary>Whether any of it sleeps.</summary>
    public bool IsAsleep { get; private set; }

    /// <summary>Gets ready for a land. True if what stands on it has changed.</summary>
    public bool Take(GroundView ground, Views views)
    {
        if (ground.Plan != _plan) Load(ground.Plan);
        Follow(ground.Sleep ?? Awake);
        if (_version == views.GroundVersion) return false;
        _version = views.GroundVersion;
        return true;
    }

    /// <summary>Everything that stands on the land was drawn.</summary>
    public void TakeHeights()
    {
        _graphics.Slate?.Soil();
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, HeightTarget);
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, _heightsWhole);
        _gl.BlitFramebuffer(0, 0, HeightSize, HeightSize, 0, 0, HeightSize, HeightSize, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        _gl.Activate(Unit.heights);
        _graphics.Shrink(_heights, HeightSize, HeightSize);
    }

    /// <summary>Works out the paint of what comes into view. While the land wakes that would be in vain.</summary>
    /// <param name="pixels">How many a metre takes that is one metre away.</param>
    public void Prepare(in Matrix4x4 view, Vector3 eye, float pixels)
    {
        var (low, high) = Reach(view, eye);
        _near = _far = Nothing;
        if (_isWaking) return;
        float start = eye.X * view.M14 + view.M44, deeper = view.M34; // how far away the ground is at 0, and what each metre north adds
        var sides = new Frustum(view);
        float near = Where(_sheet.Finest), far = Where(_farSheet.Finest);
        var room = GroundSheet.MostAtOnce; // cells that there is time for
        _near = Keep(_sheet, near, far);
        _far = Keep(_farSheet, far, high.Y);

        // From where on a metre takes fewer pixels than that.
        float Where(float finest)
        {
            if (deeper > 0) return (pixels / finest - start) / deeper;
            var nearest = start + high.Y * deeper;
            return nearest * finest > pixels ? float.NegativeInfinity : float.PositiveInfinity;
        }

        (float From, float To) Keep(GroundSheet sheet, float from, float to)
        {
            var (first, last) = (low with { Y = MathF.Max(low.Y, from - Wide) }, high with { Y = MathF.Min(high.Y, to + Wide) });
            if (first.Y >= last.Y) return Nothing;
            var end = sheet.Take(sides, first, last, room);
            room -= sheet.Painted;
            return (from, last.Y < high.Y ? MathF.Min(end, last.Y) : end);
        }
    }

    /// <param name="shaders">Those that draw all that is solid.</param>
    /// <param name="isPrepared">For this view and no other.</param>
    public void DrawLand(BatchPainter painter, SolidShaders shaders, in Matrix4x4 view, Vector3 eye, bool isPrepared)
    {
        var (low, high) = Reach(view, eye);
        painter.Bind(_land!.Source);
        if (!_isReady[painter.Context]) GetReady(painter, shaders);
        DrawAll(shaders.KeptGround, shaders.FarGround, 0, _dry);
        DrawAll(shaders.KeptShore, shaders.FarShore, _dry, _ends.Length);
        if (painter.Context == 0) painter.Hurry(); // strips have their neighbours for that

        void DrawAll(in Shader kept, in Shader farKept, int first, int last)
        {
            int next = EndUpTo(low.Y - Wide, first, last), end = EndUpTo(high.Y + Wide, first, last);
            if (isPrepared)
            {
                var isFarKept = _far.To > _far.From;
                Draw(shaders.Ground, _near.From);
                Draw(kept, isFarKept ? MathF.Min(_near.To, _far.From) : _near.To);
                if (isFarKept) Draw(shaders.Ground, _far.From);
                if (isFarKept) Draw(farKept, _far.To);
            }
            Draw(shaders.Ground, float.PositiveInfinity);

            void Draw(in Shader shader, float z)
            {
                var to = Math.Min(EndUpTo(z, first, last), end);
                while (next < to)
                {
                    var count = painter.Take(to - next, triangles: 1);
                    painter.Use(shader);
                    _gl.DrawElements(PrimitiveType.Triangles, 3 * (uint)count, DrawElementsType.UnsignedShort, (void*)(3 * next * sizeof(ushort)));
                    next += count;
                    painter.DrawCalls++;
                }
            }
        }
    }

    /// <summary>A driver makes them ready now, and not when water comes into view.</summary>
    private void GetReady(BatchPainter painter, SolidShaders shaders)
    {
        foreach (var shader in (ReadOnlySpan<Shader>)[shaders.KeptGround, shaders.FarGround, shaders.KeptShore, shaders.FarShore]) painter.Use(shader);
        _isReady[painter.Context] = true;
    }

    /// <param name="every">Which blades of the grass grow: all, every second one, and so on.</param>
    public void DrawPlants(BatchPainter painter, SolidShaders shaders, in Matrix4x4 view, int every)
    {
        var sides = new Frustum(view);
        var (tufts, flowers) = _beds[painter.Context];
        tufts.Draw(painter, shaders, sides, every);
        flowers.Draw(painter, shaders, sides, every: 1);
    }

    /// <summary>Where those between the first and the last end that lie whole before this Z.</summary>
    private int EndUpTo(float z, int first, int last)
    {
        var place = Array.BinarySearch(_ends, first, last - first, z);
        return place < 0 ? ~place : place;
    }

    /// <summary>
    /// The heights stay bound to their unit, which nobody else uses. They are drawn elsewhere, and then copied as a whole: of so many things
    /// a driver without a card makes several pieces (<see cref="CleanSlate"/>).
    /// </summary>
    private uint MakeHeightTarget(out uint heights, out uint whole)
    {
        _gl.Activate(Unit.heights);
        heights = _graphics.Texture(InternalFormat.R16f, HeightSize, HeightSize, PixelFormat.Red, PixelType.Float, GLEnum.LinearMipmapLinear);
        _graphics.MakeLevels(InternalFormat.R16f, HeightSize, HeightSize, PixelFormat.Red, PixelType.Float);
        _gl.Activate(Unit.free);

        whole = _gl.GenFramebuffer();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, whole);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, heights, 0);
        var target = _gl.GenFramebuffer();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, target);
        Attach(FramebufferAttachment.ColorAttachment0, InternalFormat.R16f);
        Attach(FramebufferAttachment.DepthAttachment, InternalFormat.DepthComponent24);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        return target;

        void Attach(FramebufferAttachment use, InternalFormat format)
        {
            var buffer = _gl.GenRenderbuffer();
            _gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
            _gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, format, HeightSize, HeightSize);
            _gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, use, RenderbufferTarget.Renderbuffer, buffer);
        }
    }

    /// <summary>The shades stay bound to their unit, too.</summary>
    private uint MakeShadeTarget()
    {
        _gl.Activate(Unit.shades);
        var shades = _graphics.Texture(InternalFormat.Rgba8, ShadeSize, ShadeSize, PixelFormat.Rgba, PixelType.UnsignedByte, GLEnum.Linear);
        _gl.Activate(Unit.free);
        var target = _gl.GenFramebuffer();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, target);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, shades, 0);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        return target;
    }

    private void Follow(SleepMap sleep)
    {
        _isWaking = false;
        if (sleep == _sleep && sleep.Version == _sleepVersion) return;
        _sleep = sleep;
        _sleepVersion = sleep.Version;
        IsAsleep = sleep.Cells.AsSpan().ContainsAnyExcept((byte)0);
        Send(Unit.sleep, _sleepTexture, sleep.Cells, SleepMap.Size);
        ForgetWhatWoke(sleep.Cells);
    }

    private void ForgetWhatWoke(byte[] cells)
    {
        var size = _plan!.Span / SleepMap.Size;
        for (var i = 0; i < cells.Length; i++)
        {
            if (cells[i] == _slept[i]) continue;
            _slept[i] = cells[i];
            _isWaking = true;
            var corner = _plan.Corner + new Vector2(i % SleepMap.Size, i / SleepMap.Size) * size;
            _sheet.Forget(corner - new Vector2(size), corner + new Vector2(2 * size)); // it is soft toward its neighbours
            _farSheet.Forget(corner - new Vector2(size), corner + new Vector2(2 * size));
        }
    }

    private void Send(Unit unit, uint texture, byte[] map, uint size)
    {
        _gl.Bind(unit, texture);
        fixed (byte* cells = map) _gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, size, size, PixelFormat.Red, PixelType.UnsignedByte, cells);
        _gl.Activate(Unit.free);
    }

    private void Load(GroundPlan plan)
    {
        _plan = plan;
        _version = -1;
        _land = Shape(plan);
        Array.Clear(_isReady);
        _sheet.Forget();
        _farSheet.Forget();
        Model tuft = new(_graphics, plan.Tufts.Mesh), flower = new(_graphics, plan.Flowers.Mesh);
        for (var i = 0; i < _beds.Length; i++) _beds[i] = (new(_graphics, plan.Tufts, tuft), new(_graphics, plan.Flowers, flower));
        _gl.Activate(Unit.free);
        var detail = _graphics.Texture(plan.Detail);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.Repeat);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.Repeat);
        _gl.Bind(Unit.detail, detail);
        Send(Unit.ground, _map, plan.Map);
        Send(Unit.paving, _paving, plan.Paving);
        Send(Unit.lamps, _lamps, plan.Lamps, GroundPlan.LampsSize);
    }

    private void Send(Unit unit, uint texture, Vector4[] map)
    {
        var size = (uint)MathF.Sqrt(map.Length);
        _gl.Bind(unit, texture);
        fixed (Vector4* cells = map)
            _gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba16f, size, size, 0, PixelFormat.Rgba, PixelType.Float, cells);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
    }

    /// <summary>The nearest comes first, and then the same again wherever there may be water.</summary>
    private Model Shape(GroundPlan plan)
    {
        const float Shore = 0.5f; // metres by which the shore wanders
        var mesh = plan.Mesh;
        var side = (int)MathF.Sqrt(plan.Map.Length);
        List<(bool IsWet, float End, int First)> all = [];
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            Vector3 a = At(i), b = At(i + 1), c = At(i + 2), middle = (a + b + c) / 3;
            var reach = MathF.Max(Vector3.Distance(a, middle), MathF.Max(Vector3.Distance(b, middle), Vector3.Distance(c, middle)));
            var cell = Vector2.Clamp((new Vector2(middle.X, middle.Z) - plan.Corner) * side / plan.Span, Vector2.Zero, new(side - 1));
            var isWet = plan.Map[(int)cell.Y * side + (int)cell.X].Z < reach + Shore;
            all.Add((isWet, MathF.Max(a.Z, MathF.Max(b.Z, c.Z)), i));
        }
        all.Sort();
        _ends = [.. all.Select(static triangle => triangle.End)];
        _dry = all.Count(static triangle => !triangle.IsWet);
        return new(_graphics, new Mesh(mesh.Vertices, [.. all.SelectMany(triangle => mesh.Indices[triangle.First..(triangle.First + 3)])], mesh.Name));

        Vector3 At(int index) => mesh.Vertices[mesh.Indices[index]].Position;
    }

    /// <summary>The corners of what the picture shows of the map, as its own corners' rays meet the ground.</summary>
    private static (Vector2 Low, Vector2 High) Reach(in Matrix4x4 view, Vector3 eye)
    {
        Matrix4x4.Invert(view, out var rays);
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var corner = 0; corner < 4; corner++)
        {
            var end = Vector4.Transform(new Vector4((corner & 1) * 2 - 1, (corner & 2) - 1, 1, 1), rays);
            var ray = end.AsVector3() / end.W - eye;
            var ground = new Vector2(eye.X, eye.Z) + new Vector2(ray.X, ray.Z) * (ray.Y < 0 ? MathF.Min(1, -eye.Y / ray.Y) : 1);
            (low, high) = (Vector2.Min(low, ground), Vector2.Max(high, ground));
        }
        return (low - new Vector2(Uneven), high + new Vector2(Uneven));
    }
}
