using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// Most of a screen stays as it was for minutes. The longest stretch of its quads that does is drawn once, and then shown as one
/// picture: where the processor draws, that takes a fifth.
/// </summary>
internal sealed unsafe class KeptScreen(Graphics graphics)
{
    private const int Patience = 4; // pictures: what has not changed for so long may stay
    private const int Few = 12; // quads: not worth it
    private const int Tile = 40; // pixels: where there is nothing, nothing is shown

    private readonly GL _gl = graphics.Gl;
    private Quad[] _last = [];
    private int _count, _calm;
    private Vector2 _size, _room;
    private readonly List<uint> _sheets = [];
    private Handle? _picture;
    private uint _target, _program, _array, _buffer;
    private bool[] _tiles = [];
    private readonly List<Vector4> _boxes = [];

    /// <summary>What the picture shows of the quads that were looked at last.</summary>
    public (int Start, int End) Kept { get; private set; }

    /// <summary>Looks what has changed. The answer is what should be kept from now on, if that is something else.</summary>
    public (int Start, int End)? Follow(ReadOnlySpan<Quad> quads, ReadOnlySpan<uint> sheets, Vector2 size)
    {
        var last = _last.AsSpan(0, _count);
        int ahead = 0, behind = 0; // as many are the same at the beginning and at the end
        if (size == _size && sheets.SequenceEqual(CollectionsMarshal.AsSpan(_sheets)))
        {
            ahead = Bytes(quads).CommonPrefixLength(Bytes(last)) / sizeof(Quad);
            var most = Math.Min(quads.Length, last.Length);
            while (behind < most && Bytes(quads[^(behind + 1)..])[..sizeof(Quad)].SequenceEqual(Bytes(last[^(behind + 1)..])[..sizeof(Quad)])) behind++;
            if (graphics.Renewed.Count > 0) LeaveOutRenewed(quads, sheets, ref ahead, ref behind);
        }
        graphics.Renewed.Clear();
        var (start, end) = Kept;
        var shift = quads.Length - _count;
        Kept = end <= ahead ? Kept : start >= _count - behind ? (start + shift, end + shift) : default;
        Remember(quads, sheets, size);
        var same = ahead >= behind ? (0, End: ahead) : (quads.Length - behind, End: quads.Length);
        _calm = Math.Max(ahead, behind) > Kept.End - Kept.Start + Few ? _calm + 1 : 0;
        if (_calm < Patience) return null;
        _calm = 0;
        return same;
    }

    /// <summary>Makes room for a window of this size. The first picture of that size is never drawn while others draw.</summary>
    public void Fit(Vector2 size)
    {
        if (_program == 0) Make();
        if (_room == size) return;
        _room = size;
        MakeRoom();
    }

    /// <summary>These are drawn next, and only they, until <see cref="End"/>.</summary>
    public void Begin((int Start, int End) what)
    {
        Kept = what;
        FindBoxes(_last.AsSpan(what.Start..what.End));
        graphics.Slate?.Soil();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target);
        _gl.ClearColor(0, 0, 0, 0);
        _gl.Clear(ClearBufferMask.ColorBufferBit);
    }

    public void End()
    {
        graphics.Slate?.Soil();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, graphics.Shown.Sheet.Target);
    }

    public void Draw()
    {
        _gl.UseProgram(_program);
        _gl.Bind(Unit.free, _picture!.Id);
        _gl.BindVertexArray(_array);
        _gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)_boxes.Count);
    }

    /// <summary>What shows a picture that has changed looks different, though it is the same quad.</summary>
    private void LeaveOutRenewed(ReadOnlySpan<Quad> quads, ReadOnlySpan<uint> sheets, ref int ahead, ref int behind)
    {
        for (var i = 0; i < quads.Length; i++)
        {
            if (quads[i].Sheet is not { } sheet || !graphics.Renewed.Contains(sheets[sheet])) continue;
            ahead = Math.Min(ahead, i);
            behind = Math.Min(behind, quads.Length - 1 - i);
        }
    }

    private static ReadOnlySpan<byte> Bytes(ReadOnlySpan<Quad> quads) => MemoryMarshal.AsBytes(quads);

    private void Remember(ReadOnlySpan<Quad> quads, ReadOnlySpan<uint> sheets, Vector2 size)
    {
        if (_last.Length < quads.Length) _last = new Quad[quads.Length * 2];
        quads.CopyTo(_last);
        (_count, _size) = (quads.Length, size);
        _sheets.Clear();
        _sheets.AddRange(sheets);
    }

    /// <summary>The boxes in which there is something, row by row.</summary>
    private void FindBoxes(ReadOnlySpan<Quad> quads)
    {
        var (columns, rows) = ((int)_size.X / Tile + 1, (int)_size.Y / Tile + 1);
        if (_tiles.Length != columns * rows) _tiles = new bool[columns * rows];
        Array.Clear(_tiles);
        foreach (ref readonly var quad in quads)
        {
            var (low, high) = quad.Reach;
            if (low.X >= high.X || low.Y >= high.Y) continue;
            int left = Math.Clamp((int)low.X / Tile, 0, columns - 1), right = Math.Clamp((int)high.X / Tile, 0, columns - 1);
            for (var y = Math.Clamp((int)low.Y / Tile, 0, rows - 1); y <= Math.Clamp((int)high.Y / Tile, 0, rows - 1); y++)
                _tiles.AsSpan(y * columns + left, right - left + 1).Fill(true);
        }
        _boxes.Clear();
        for (var i = 0; i < _tiles.Length; i++)
        {
            if (!_tiles[i]) continue;
            int x = i % columns, y = i / columns, end = x;
            while (end < columns && _tiles[y * columns + end]) end++;
            _boxes.Add(new Vector4(x, y, end, y + 1) * Tile);
            i += end - x - 1;
        }
        var scale = new Vector4(2, -2, 2, -2) / new Vector4(_size, _size.X, _size.Y);
        foreach (ref var box in CollectionsMarshal.AsSpan(_boxes)) box = box * scale + new Vector4(-1, 1, -1, 1);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        _gl.BufferData<Vector4>(BufferTargetARB.ArrayBuffer, CollectionsMarshal.AsSpan(_boxes), BufferUsageARB.StaticDraw);
    }

    private void Make()
    {
        _program = graphics.Program("kept.glsl");
        _target = _gl.GenFramebuffer();
        _array = _gl.GenVertexArray();
        _gl.BindVertexArray(_array);
        _buffer = graphics.Buffer<Vector4>(BufferTargetARB.ArrayBuffer, []);
        graphics.Attribute(0, 4, VertexAttribPointerType.Float, false, sizeof(Vector4), 0, divisor: 1);
    }

    private void MakeRoom()
    {
        _gl.Activate(Unit.free);
        var texture = graphics.Texture(InternalFormat.Rgba8, (int)_room.X, (int)_room.Y, PixelFormat.Rgba, PixelType.UnsignedByte, GLEnum.Nearest);
        _picture?.Delete();
        _picture = new(graphics, texture, Graphics.DeleteTexture);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture, 0);
    }
}
