using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws the canvases over what the renderer has drawn of the world: those on the window with one call, each in the world with its own.</summary>
public sealed unsafe class CanvasRenderer(Graphics graphics, MakingCache? cache = null)
{
    /// <summary>What one canvas in the world shows, or all on the window together.</summary>
    /// <param name="Sheets">So many large pictures are shown by it and those before it.</param>
    private readonly record struct Page(int Start, int End, int Sheets, Matrix4x4 Place, bool IsInFront);

    private static readonly Rect Endless = new(-1e6f, -1e6f, 2e6f, 2e6f);

    private readonly GL _gl = graphics.Gl;
    // Not behind all the art that is being made.
    private readonly Task<Letters> _letters = Task.Factory.StartNew(() => Letters.Fetch(cache), TaskCreationOptions.LongRunning);
    private readonly KeptScreen _kept = new(graphics);
    private readonly List<Page> _pages = []; // that of the window first
    private Vector2 _size; // of the window that it was made for
    private Gallery? _gallery;
    private Brush? _brush;
    private Interface? _drawn;
    private readonly Dictionary<(Ink Ink, bool IsAmid), (uint Program, int Place)> _programs = [];
    private bool _isAmid; // among the things of the world, which may hide it
    private bool _isApart; // large panels have calls of their own
    private uint _array, _buffer;
    private int _room, _start = -1;

    /// <summary>What the last picture took.</summary>
    public int Quads { get; private set; }
    public int DrawCalls { get; private set; }

    /// <summary>Draws this world's canvases in every frame until the result is disposed. Show the world first.</summary>
    public IDisposable Show(World world) => world.Frame.On(Phase.Drawing, () => Draw(world));

    /// <param name="isPatient">Waits for every picture to be painted, for one that is to be kept.</param>
    public void Draw(World world, bool isPatient = false)
    {
        var brush = Take(world.Interface);
        _gallery!.IsPatient = isPatient;
        if (!graphics.Shown.IsLate) Paint(world, brush);
        if (graphics.Backdrop.IsLifted) world.Views.Painter!.Draw(world); // it comes back into sight
        Draw(brush);
        if (graphics.Shown.IsLate) Paint(world, brush); // what was drawn belongs to the world that is in the window
    }

    /// <summary>Gathers what all canvases show just now.</summary>
    private void Paint(World world, Brush brush)
    {
        var canvases = world.Interface.Canvases;
        brush.Time = world.Clock.RealTime;
        brush.Clear();
        _size = world.Input.Size;
        _gallery!.Begin(_size);
        _pages.Clear();
        for (var i = 0; i < canvases.Count; i++)
            if (!canvases[i].IsInWorld) canvases[i].Rectangle.Paint(brush, canvases[i].Sight);
        Close(brush, Matrix4x4.CreateOrthographicOffCenter(0, _size.X, _size.Y, 0, -1, 1), isInFront: true);
        if (world.Views.Camera is not { } camera) return;
        for (var i = 0; i < canvases.Count; i++)
        {
            if (canvases[i] is not { IsInWorld: true, Opacity: > 0 } canvas || !IsNearSight(camera, canvas)) continue;
            canvas.Rectangle.PaintInside(brush, new(Matrix3x2.Identity, Endless, canvas.Opacity));
            Close(brush, Matrix4x4.CreateScale(1, -1, 1) * canvas.Object.Matrix * camera.Matrix, canvas.IsInFront);
        }
    }

    /// <summary>A page is painted, and another may begin.</summary>
    private void Close(Brush brush, in Matrix4x4 place, bool isInFront)
    {
        var start = _pages.Count > 0 ? _pages[^1].End : 0;
        _pages.Add(new(start, brush.Count, _gallery!.Sheets.Length, place, isInFront));
    }

    private void Draw(Brush brush)
    {
        Quads = brush.Count;
        DrawCalls = 0;
        if (graphics.IsProcessor) _kept.Fit(_size);
        Send(brush.Quads);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, graphics.Shown.Sheet.Target);
        if (graphics.Shown.Sheet.Depths is { } depths)
        {
            _isAmid = true;
            _gl.Bind(Unit.depths, depths);
        }
        DrawInWorld(brush, isInFront: false);
        _isAmid = false;
        DrawInWorld(brush, isInFront: true);
        graphics.Shown.Sheet.Finish();
        DrawOnWindow(brush, _pages[0]);
        graphics.Passes?.End(Pass.Interface);
    }

    private void DrawInWorld(Brush brush, bool isInFront)
    {
        if (graphics.Backdrop.IsKept) return;
        graphics.Switches.Begin(isInFront || _isAmid ? Manner.Canvas : Manner.CanvasAmid);
        for (var i = 1; i < _pages.Count; i++)
            if (_pages[i].IsInFront == isInFront) Draw(brush.Quads, _pages[i].Start, _pages[i].End, _pages[i].Place);
    }

    /// <summary>Each costs a call of its own. None reaches further from its middle than a quarter of the picture.</summary>
    private static bool IsNearSight(Camera camera, Canvas canvas) =>
        camera.ToView(canvas.Object.Position) is { X: > -0.25f and < 1.25f, Y: > -0.25f and < 1.25f, Z: > 0 };

    private void Send(ReadOnlySpan<Quad> quads)
    {
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        if (quads.Length > _room)
            _gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)((_room = quads.Length * 2) * sizeof(Quad)), null, BufferUsageARB.StreamDraw);
        _gl.BufferSubData(BufferTargetARB.ArrayBuffer, 0, quads);
    }

    private void DrawOnWindow(Brush brush, in Page page)
    {
        graphics.Backdrop.Keep();
        if (page.End == 0) return;
        graphics.Switches.Begin(Manner.Canvas);
        _isApart = graphics.IsProcessor;
        if (_isApart) DrawChanged(brush.Quads[..page.End], _gallery!.Sheets[..page.Sheets], page.Place);
        else Draw(brush.Quads, 0, page.End, page.Place);
        _isApart = false;
    }

    /// <summary>All the others are kept as a picture.</summary>
    private void DrawChanged(ReadOnlySpan<Quad> quads, ReadOnlySpan<uint> sheets, in Matrix4x4 place)
    {
        if (_kept.Follow(quads, sheets, _size) is { } calm)
        {
            _kept.Begin(calm);
            Draw(quads, calm.Start, calm.End, place);
            _kept.End();
        }
        var (start, end) = _kept.Kept;
        Draw(quads, 0, start, place);
        if (end > start) _kept.Draw();
        Draw(quads, end, quads.Length, place);
    }

    private void Draw(ReadOnlySpan<Quad> quads, int start, int end, Matrix4x4 place)
    {
        _gl.BindVertexArray(_array);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        for (int alike = start, next; start < end; start = next)
        {
            if (start == alike) alike = TakeSheet(quads[..end], start);
            next = EndOfRun(quads[..alike], start, out var ink);
            var (program, matrix) = _programs[(ink, _isAmid)];
            _gl.UseProgram(program);
            _gl.UniformMatrix4(matrix, 1, false, (float*)&place);
            Point(start);
            _gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)(next - start));
            DrawCalls++;
        }
    }

    /// <summary>Takes the next large picture that is shown from there on. The answer is where another one follows.</summary>
    private int TakeSheet(ReadOnlySpan<Quad> quads, int start)
    {
        int? sheet = null;
        var end = start;
        while (end < quads.Length && (quads[end].Sheet is not { } its || its == (sheet ??= its))) end++;
        _gallery!.Use(sheet ?? Gallery.NoSheet);
        return end;
    }

    /// <summary>As far as one program serves all well. A few usual ones between two that are rare are worth no calls of their own.</summary>
    private int EndOfRun(ReadOnlySpan<Quad> quads, int start, out Ink ink)
    {
        const int Few = 24;
        var next = EndOfPlain(quads, start);
        ink = next > start ? Ink.Plain : quads[start].IsRare ? Ink.Rare : Ink.Usual;
        if (ink == Ink.Plain) return next;
        next = start + 1;
        if (ink == Ink.Usual)
            while (next < quads.Length && !quads[next].IsRare && EndOfPlain(quads, next) == next) next++;
        else
            for (var i = next; i < quads.Length && i - next < Few; i++)
                if (quads[i].IsRare) next = i + 1;
        return next;
    }

    /// <summary>The end of the panels that begin there, if they are so large that a processor is quicker with a call for them alone.</summary>
    private int EndOfPlain(ReadOnlySpan<Quad> quads, int start)
    {
        const float Large = 10_000; // pixels
        if (!_isApart) return start;
        var (end, pixels) = (start, 0f);
        for (; end < quads.Length && quads[end].IsPlain; end++) pixels += quads[end].Pixels;
        return pixels > Large ? end : start;
    }

    /// <summary>Where in the buffer the first quad lies.</summary>
    private void Point(int start)
    {
        if (start == _start) return; // the array remembers
        _start = start;
        var at = start * sizeof(Quad);
        uint location = 0;
        for (var i = 0; i < Quad.Vectors; i++) Next(4, VertexAttribPointerType.Float, sizeof(Vector4));
        Next(2, VertexAttribPointerType.Float, sizeof(Vector2));
        for (var i = 0; i < Quad.Colors; i++) Next(4, VertexAttribPointerType.UnsignedByte, sizeof(uint));

        void Next(int parts, VertexAttribPointerType type, int bytes)
        {
            graphics.Attribute(location++, parts, type, normalized: type != VertexAttribPointerType.Float, sizeof(Quad), at, divisor: 1);
            at += bytes;
        }
    }

    private (uint, int) Program(params ReadOnlySpan<string> defines)
    {
        var program = graphics.Program("canvas.glsl", null, defines);
        _gallery!.Bind(program);
        _gl.Uniform1(_gl.GetUniformLocation(program, nameof(Unit.depths)), (int)Unit.depths);
        return (program, _gl.GetUniformLocation(program, "place"));
    }

    private Brush Take(Interface its)
    {
        if (_drawn == its) return _brush!;
        if (_gallery == null)
        {
            _gallery = new(graphics, _letters.Result, its, cache);
            _programs[(Ink.Plain, false)] = Program("PLAIN");
            _programs[(Ink.Usual, false)] = Program();
            _programs[(Ink.Rare, false)] = Program("RARE");
            _programs[(Ink.Usual, true)] = Program("AMID");
            _programs[(Ink.Rare, true)] = Program("RARE", "AMID");
            _array = _gl.GenVertexArray();
            _buffer = _gl.GenBuffer();
        }
        _drawn = its;
        return _brush = new(its, _gallery);
    }
}
