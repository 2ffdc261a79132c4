using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// The paint of the ground around the camera, worked out once and kept: each spot costs as much as a hundred others of the picture.
/// What lies beyond it is painted as it is drawn; so is all where the picture is finer than this.
/// </summary>
/// <param name="isFar">The second sheet: half as fine, and so twice as wide and deep.</param>
internal sealed unsafe class GroundSheet(Graphics graphics, Shaders shaders, bool isFar = false)
{
    public const int MostAtOnce = 8; // cells

    // As in ground.glsl.
    private const int Columns = 32, Rows = 16, Cell = 128;
    private readonly Vector2 _metres = new Vector2(Cell / 96f, Cell / 64f) * (isFar ? 2 : 1); // of a cell

    private const float Uneven = 2.5f, Soft = 0.2f; // metres by which the land rises, and over which its paint is smoothed
    private const float Margin = 2.5f; // metres beyond the picture that are painted when anything is
    private const int Levels = 4; // each half as fine as the one before, for what is far

    private readonly GL _gl = graphics.Gl;
    private readonly (int X, int Z)?[] _cells = new (int, int)?[Columns * Rows];
    private readonly Vector2[] _next = new Vector2[MostAtOnce];
    private readonly uint[] _targets = Make(graphics, isFar);
    private uint _program;
    private int _places;

    /// <summary>Pixels in a metre: beyond one would see the texels.</summary>
    public float Finest { get; } = isFar ? 52 : 125;

    /// <summary>How many of its cells the last picture had to wait for.</summary>
    public int Painted { get; private set; }

    /// <summary>The land has changed everywhere.</summary>
    public void Forget() => Array.Clear(_cells);

    /// <summary>It has changed between these corners.</summary>
    public void Forget(Vector2 low, Vector2 high)
    {
        for (var z = Row(low); z <= Row(high); z++)
            for (var x = Column(low); x <= Column(high); x++)
                if (At(x, z) == (x, z)) At(x, z) = null;
    }

    /// <summary>Paints some of what is missing in view between these corners. The answer is up to which Z all of it is there.</summary>
    /// <param name="room">How many cells there is time for.</param>
    public float Take(in Frustum sides, Vector2 low, Vector2 high, int room = MostAtOnce)
    {
        Painted = 0;
        int near = Row(low), far = Row(high), end = TakeRows(near, far, sides, Column(low), Column(high), room, margin: 0);
        if (Painted > 0)
        {
            if (far - near + 3 <= Rows) // there is room for more, and whoever moves on needs it next
                TakeRows(near - 1, far + 1, sides, Column(low) - 1, Column(high) + 1, room, Margin);
            Paint(Painted);
        }
        return end > far ? float.PositiveInfinity : end * _metres.Y - Soft;
    }

    /// <summary>The answer is the first row that is not there.</summary>
    private int TakeRows(int near, int far, in Frustum sides, int left, int right, int room, float margin)
    {
        var z = near;
        while (z <= far && z < near + Rows && TakeRow(z, sides, left, right, room, margin)) z++;
        return z;
    }

    /// <summary>False if there is no room for all that is seen of it, or no time.</summary>
    private bool TakeRow(int z, in Frustum sides, int left, int right, int room, float margin)
    {
        while (left <= right && !IsSeen(left, z, sides, margin)) left++;
        while (left <= right && !IsSeen(right, z, sides, margin)) right--;
        if (right - left >= Columns) return false;
        for (var x = left; x <= right; x++)
        {
            if (At(x, z) == (x, z)) continue;
            if (Painted == room) return false;
            At(x, z) = (x, z);
            _next[Painted++] = new(x, z);
        }
        return true;
    }

    /// <param name="margin">Metres from the border of the picture.</param>
    private bool IsSeen(int x, int z, in Frustum sides, float margin) =>
        sides.Sees(new((x + 0.5f) * _metres.X, 0, (z + 0.5f) * _metres.Y), _metres.Length() / 2 + Uneven + margin);

    private int Column(Vector2 spot) => (int)MathF.Floor(spot.X / _metres.X);

    private int Row(Vector2 spot) => (int)MathF.Floor(spot.Y / _metres.Y);

    private ref (int X, int Z)? At(int x, int z) => ref _cells[(z & Rows - 1) * Columns + (x & Columns - 1)];

    private void Paint(int count)
    {
        graphics.Slate?.Soil();
        graphics.Switches.Begin(Manner.Sheet);
        var program = (isFar ? shaders.FarSheet : shaders.Sheet).Id;
        _gl.UseProgram(program);
        if (_program != program) _places = _gl.GetUniformLocation(_program = program, "cells");
        fixed (Vector2* cells = _next) _gl.Uniform2(_places, (uint)count, (float*)cells);
        for (var level = 0; level < Levels; level++)
        {
            _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _targets[level]);
            _gl.Viewport(0, 0, (uint)(Columns * Cell >> level), (uint)(Rows * Cell >> level));
            _gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)count);
            graphics.Slate?.Soil();
        }
    }

    /// <summary>At once: for a texture that is bound only later, a driver makes all programs anew that look at it.</summary>
    private static uint[] Make(Graphics graphics, bool isFar)
    {
        var gl = graphics.Gl;
        var targets = new uint[Levels];
        gl.Activate(isFar ? Unit.farSheet : Unit.sheet);
        var sheet = graphics.Texture(InternalFormat.Rgba8, Columns * Cell, Rows * Cell, PixelFormat.Rgba, PixelType.UnsignedByte, GLEnum.LinearMipmapLinear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.Repeat);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.Repeat);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, Levels - 1);
        graphics.MakeLevels(InternalFormat.Rgba8, Columns * Cell, Rows * Cell, PixelFormat.Rgba, PixelType.UnsignedByte);
        for (var level = 0; level < Levels; level++)
        {
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, targets[level] = gl.GenFramebuffer());
            gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, sheet, level);
        }
        gl.Activate(Unit.free);
        return targets;
    }
}
