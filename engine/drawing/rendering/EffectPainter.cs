using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws what lies over the world without casting shadows: marks, lines and soft spots on the ground, and particles.</summary>
internal sealed unsafe class EffectPainter
{
    [StructLayout(LayoutKind.Sequential)]
    private struct Mark
    {
        public Vector4 Place, Shape, Tint;
        public float Opacity;
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct Edge
    {
        public Vector3 Position, Band;
        public Vector4 Color;
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct Speck
    {
        public Vector4 Place, Color;
        public Vector2 Form;
    }

    private static readonly List<GroundMark> NoMarks = [];
    private static readonly List<GroundLine> NoLines = [];

    private readonly GL _gl;
    private readonly Switches _switches;
    private readonly Shaders _shaders;
    private readonly uint _markArray, _markBuffer, _lineArray, _lineBuffer, _speckArray, _speckBuffer;
    private readonly Mark[] _marks = new Mark[512];
    private Edge[] _edges = new Edge[512];
    private Speck[] _specks = new Speck[1024];
    private readonly List<int> _lineEnds = []; // among the edges
    private int _markCount, _edgeCount, _speckCount;

    public EffectPainter(Graphics graphics, Shaders shaders)
    {
        _gl = graphics.Gl;
        _switches = graphics.Switches;
        _shaders = shaders;
        (_markArray, _markBuffer) = MakeArray<Mark>(graphics, isInstanced: true, sizes: [4, 4, 4, 1]);
        (_lineArray, _lineBuffer) = MakeArray<Edge>(graphics, isInstanced: false, sizes: [3, 3, 4]);
        (_speckArray, _speckBuffer) = MakeArray<Speck>(graphics, isInstanced: true, sizes: [4, 4, 2]);
    }

    /// <summary>Looks what there is just now.</summary>
    public void Take(Views views, List<View> standing) => Take(Shadows(standing), views.Marks, views.Lines, views.Emitters);

    public void Take(List<ParticleEmitter> emitters) => Take(0, NoMarks, NoLines, emitters);

    /// <summary>Draws the marks and lines that were taken last. The answer is how many calls it took.</summary>
    public int DrawOnGround()
    {
        var calls = 0;
        _switches.Begin(Manner.Effect);
        if (_markCount > 0)
        {
            Send<Mark>(_shaders.Mark, _markArray, _markBuffer, _marks.AsSpan(0, _markCount));
            _gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)_markCount);
            calls++;
        }
        if (_edgeCount > 0) Send<Edge>(_shaders.Line, _lineArray, _lineBuffer, _edges.AsSpan(0, _edgeCount));
        var start = 0;
        foreach (var end in _lineEnds)
        {
            _gl.DrawArrays(PrimitiveType.TriangleStrip, start, (uint)(end - start));
            start = end;
            calls++;
        }
        return calls;
    }

    /// <summary>And the particles.</summary>
    public int DrawInAir()
    {
        if (_speckCount == 0) return 0;
        _switches.Begin(Manner.Effect);
        Send<Speck>(_shaders.Particle, _speckArray, _speckBuffer, _specks.AsSpan(0, _speckCount));
        _gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)_speckCount);
        return 1;
    }

    private void Take(int shadows, List<GroundMark> marks, List<GroundLine> lines, List<ParticleEmitter> emitters)
    {
        _markCount = Marks(marks, shadows);
        _edgeCount = 0;
        _lineEnds.Clear();
        foreach (var line in lines)
            if (line.Count > 1) Add(line);
        _speckCount = Specks(emitters);
    }

    /// <summary>A soft spot under each figure holds it to the ground, wherever the sun stands. They come first among the marks.</summary>
    private int Shadows(List<View> standing)
    {
        const float Covered = 0.4f, Beyond = 0.22f, Darkest = 0.42f;
        var count = Math.Min(standing.Count, _marks.Length / 2);
        for (var i = 0; i < count; i++)
        {
            var figure = standing[i];
            var position = standing[i].Instance.Position;
            var half = (figure.Mesh!.High - figure.Mesh.Low) * figure.Size * Covered;
            var ground = figure.World.Space.HeightAt(position);
            _marks[i] = new()
            {
                Place = new(position with { Y = ground }, float.DegreesToRadians(figure.Object.Yaw)),
                Shape = new(half.X + Beyond, half.Z + Beyond, (int)GroundSign.Shadow, 0),
                Opacity = Darkest * figure.Opacity * Math.Clamp(1 - (position.Y - ground), 0, 1),
            };
        }
        return count;
    }

    private int Marks(List<GroundMark> marks, int count)
    {
        foreach (var mark in marks)
        {
            if (count == _marks.Length) break;
            if (mark.Opacity <= 0) continue;
            var position = mark.Object.Position;
            var scale = mark.Object.Scale;
            _marks[count++] = new()
            {
                Place = new(position, float.DegreesToRadians(mark.Object.Yaw)),
                Shape = new(mark.Size.X * scale.X / 2, mark.Size.Y * scale.Z / 2, (int)mark.Sign, mark.Fill),
                Tint = mark.Color,
                Opacity = mark.Opacity,
            };
        }
        return count;
    }

    /// <summary>A band of even width along the points.</summary>
    private void Add(GroundLine line)
    {
        var points = line.Points;
        if (_edges.Length < _edgeCount + points.Length * 2) Array.Resize(ref _edges, (_edgeCount + points.Length * 2) * 2);
        var length = 0f;
        for (var i = 1; i < points.Length; i++) length += Vector3.Distance(points[i - 1], points[i]);
        var way = 0f;
        for (var i = 0; i < points.Length; i++)
        {
            if (i > 0) way += Vector3.Distance(points[i - 1], points[i]);
            var along = points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)];
            var side = new Vector3(along.Z, 0, -along.X);
            side = side.LengthSquared() > 1e-8f ? Vector3.Normalize(side) * line.Width / 2 : default;
            _edges[_edgeCount++] = new() { Position = points[i] - side, Band = new(-1, way, length - way), Color = line.Color };
            _edges[_edgeCount++] = new() { Position = points[i] + side, Band = new(1, way, length - way), Color = line.Color };
        }
        _lineEnds.Add(_edgeCount);
    }

    private int Specks(List<ParticleEmitter> emitters)
    {
        var count = 0;
        foreach (var emitter in emitters)
        {
            if (emitter.Count == 0 || emitter.Shown <= 0) continue;
            if (_specks.Length < count + emitter.Count) Array.Resize(ref _specks, (count + emitter.Count) * 2);
            var look = emitter.Look;
            var place = look.IsInWorld ? Matrix4x4.Identity : emitter.Object.Matrix;
            foreach (ref readonly var one in emitter.Particles)
            {
                var age = 1 - one.Remaining / one.Lifetime;
                var end = look.EndColor == Color.Clear ? one.Color.WithOpacity(0) : look.EndColor;
                var color = Vector4.Lerp(one.Color, end, age * age);
                _specks[count++] = new()
                {
                    Place = new(Vector3.Transform(one.Position, place), one.Size * float.Lerp(1, look.EndSize, age)),
                    Color = color with { W = color.W * emitter.Shown },
                    Form = new(float.DegreesToRadians(one.Angle), (int)look.Shape),
                };
            }
        }
        return count;
    }

    private void Send<T>(in Shader shader, uint array, uint buffer, ReadOnlySpan<T> data) where T : unmanaged
    {
        _gl.UseProgram(shader.Id);
        _gl.BindVertexArray(array);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        _gl.BufferData(BufferTargetARB.ArrayBuffer, data, BufferUsageARB.StreamDraw);
    }

    /// <param name="sizes">How many numbers each field of the structure has.</param>
    private static (uint Array, uint Buffer) MakeArray<T>(Graphics graphics, bool isInstanced, ReadOnlySpan<int> sizes) where T : unmanaged
    {
        var array = graphics.Gl.GenVertexArray();
        graphics.Gl.BindVertexArray(array);
        var buffer = graphics.Buffer<T>(BufferTargetARB.ArrayBuffer, [], BufferUsageARB.StreamDraw);
        var offset = 0;
        for (var i = 0; i < sizes.Length; i++)
        {
            graphics.Attribute((uint)i, sizes[i], VertexAttribPointerType.Float, false, sizeof(T), offset, divisor: isInstanced ? 1u : 0);
            offset += sizes[i] * sizeof(float);
        }
        return (array, buffer);
    }
}
