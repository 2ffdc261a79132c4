/*
 * Redoes the work of one yard frame with plain arrays and direct GL calls, as the lower bound that
 * the engine's yard is held against. Draw is the one entry: it moves the clock on, fills the herd,
 * bone and quad arrays, uploads them, and then issues two passes of instanced draws and one for
 * the quads. All arrays are made once and overwritten in each frame, so drawing makes no new ones.
 * The object names are fixed numbers; nothing here creates buffers, programs or textures.
 */
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Content.Bench;

/// <summary>
/// The yard once more, by a program that can do nothing else: it fills arrays and hands them to the card. This is the measure for what
/// the engine adds to it.
/// </summary>
internal sealed unsafe class BareYard
{
    /// <summary>
    /// Three vectors for each bone of each figure, since the constant last column of an affine
    /// matrix is left out.
    /// </summary>
    private const int Bones = YardSize.Figures * PlainHorse.BoneCount * 3;

    /// <summary>
    /// Copied to the buffer as raw memory, so the order and size of the fields are the layout: four
    /// vectors, 64 bytes an instance.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Thing
    {
        public Vector4 Row0, Row1, Row2, Tint;
    }

    /// <summary>
    /// Raw memory again, 48 bytes an instance. Panels and letters share it, so that one draw call
    /// covers both.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Quad
    {
        public Vector4 Box, Source;
        public uint Top, Bottom;
        public Vector2 Shape;
    }

    private readonly GL _gl = SilentGl.Open();
    private readonly Thing[] _herd = new Thing[YardSize.Figures];
    private readonly Vector4[] _bones = new Vector4[Bones];
    private readonly Matrix4x4[] _pose = new Matrix4x4[PlainHorse.BoneCount];
    /// <summary>
    /// Only the first two are written; the other three stay zero but are uploaded as well, so the
    /// block keeps its full size.
    /// </summary>
    private readonly Matrix4x4[] _frame = new Matrix4x4[5];
    /// <summary>
    /// Must hold the panels plus one quad for each character of each text; WriteScreen does not
    /// check and would run past the end.
    /// </summary>
    private readonly Quad[] _quads = new Quad[4096];
    private readonly (Vector4 Source, Vector4 Box, float Advance)[] _letters = new (Vector4, Vector4, float)[128];
    private int _count;
    private float _time;

    public BareYard()
    {
        // Made-up metrics whose advance goes through five widths: character 97 gives 97 % 5 = 2,
        // so 0.5. The index is the character code, which must stay below 128.
        for (var i = 0; i < _letters.Length; i++) _letters[i] = (new(i / 128f, 0, 0.01f, 0.05f), new(0, -0.7f, 0.5f, 0.7f), 0.4f + i % 5 * 0.05f);
    }

    public void Draw()
    {
        // A fixed step for each call, whatever the real time, so that runs do the same work.
        _time += 1 / 60f;
        MoveHerd();
        WriteScreen();
        SendFrame();
        for (var pass = 0; pass < 2; pass++)
        {
            _gl.BindFramebuffer(FramebufferTarget.Framebuffer, (uint)pass);
            _gl.Viewport(0, 0, 2048, 2048);
            _gl.Clear(ClearBufferMask.DepthBufferBit);
            // Kinds is included, so each pass makes Kinds + 1 draw calls.
            for (var kind = 0u; kind <= YardSize.Kinds; kind++)
            {
                _gl.UseProgram(kind);
                _gl.BindVertexArray(kind);
                _gl.DrawElementsInstanced(PrimitiveType.Triangles, 300, DrawElementsType.UnsignedShort, null, 100);
            }
        }
        // SendFrame has left buffer 2 bound to this target; without this line the quads would
        // overwrite the herd.
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, 3);
        _gl.BufferSubData<Quad>(BufferTargetARB.ArrayBuffer, 0, _quads.AsSpan(0, _count));
        _gl.UseProgram(9);
        _gl.BindVertexArray(9);
        _gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)_count);
    }

    private void MoveHerd()
    {
        for (var i = 0; i < _herd.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(_time + i);
            // The last number of each row is the shift: figure 23 stands at x = 3, z = 2.
            _herd[i] = new() { Row0 = new(cos, 0, sin, i % 10), Row1 = new(0, 1, 0, 0), Row2 = new(-sin, 0, cos, i / 10), Tint = new(1, 1, 1, i) };
            PlainHorse.Pose(_time + i, _pose);
            var row = i * PlainHorse.BoneCount * 3;
            foreach (ref readonly var m in _pose.AsSpan())
            {
                // Takes columns, because Matrix4x4 keeps its shift in the fourth row; turned this
                // way, the shift lands in the last number of each vector, as in Thing.
                _bones[row++] = new(m.M11, m.M21, m.M31, m.M41);
                _bones[row++] = new(m.M12, m.M22, m.M32, m.M42);
                _bones[row++] = new(m.M13, m.M23, m.M33, m.M43);
            }
        }
    }

    private void WriteScreen()
    {
        _count = 0;
        for (var i = 0; i < YardSize.Panels; i++)
            _quads[_count++] = new()
            {
                Box = new(i % 20 * 60, i / 20 * 40 + MathF.Sin(_time + i), 50, 30),
                Top = uint.MaxValue,
                Bottom = uint.MaxValue,
                Shape = new(8, 1),
            };
        for (var i = 0; i < YardSize.Texts; i++)
        {
            var (x, y) = (i % 10 * 120f, i / 10 * 80f);
            foreach (var character in YardSize.Words)
            {
                ref readonly var letter = ref _letters[character];
                // A whole new quad is written, so nothing of an earlier frame stays in it. Box is
                // in units of the letter height: at 24, the width 0.5 becomes 12.
                _quads[_count++] = new() { Box = letter.Box * 24 + new Vector4(x, y, 0, 0), Source = letter.Source, Top = uint.MaxValue, Shape = new(-1, 0) };
                x += letter.Advance * 24;
            }
        }
    }

    private void SendFrame()
    {
        var view = Matrix4x4.CreateLookAtLeftHanded(new(0, 14, -10), default, Vector3.UnitY)
            * Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(0.7f, 1.78f, 0.5f, 160);
        Matrix4x4.Invert(view, out var rays);
        _frame[0] = view;
        _frame[1] = rays;
        _gl.BindBuffer(BufferTargetARB.UniformBuffer, 1);
        _gl.BufferSubData<Matrix4x4>(BufferTargetARB.UniformBuffer, 0, _frame);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, 2);
        _gl.BufferSubData<Thing>(BufferTargetARB.ArrayBuffer, 0, _herd);
        // One texture row for each figure, three texels for each bone, which matches how MoveHerd
        // counts row. The array is pinned only for this call.
        fixed (Vector4* bones = _bones) _gl.TexSubImage2D(
            TextureTarget.Texture2D,
            0,
            0,
            0,
            PlainHorse.BoneCount * 3,
            YardSize.Figures,
            PixelFormat.Rgba,
            PixelType.Float,
            bones);
    }
}
