using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// The paint of the ground around the camera, worked out once and kept: each spot costs as much as a hundred others of the picture.
/// Until all that is in view is there, and where the picture is finer than this, the ground is painted as it is drawn.
/// </summary>
internal sealed unsafe class GroundSheet(Graphics graphics, Shaders shaders)
{
    // As in ground.glsl.
    private const int Columns = 32, Rows = 16, Cell = 128, MostAtOnce = 8;
    private static readonly Vector2 Metres = new(Cell / 96f, Cell / 64f); // of a cell

    private const int Levels = 4; // each half as fine as the one before, for what is far
    private const float Finest = 110; // pixels in a metre; beyond one would see the texels

    private readonly GL _gl = graphics.Gl;
    private readonly (int X, int Z)?[] _cells = new (int, int)?[Columns * Rows];
    private readonly Vector2[] _next = new Vector2[MostAtOnce];
    private readonly uint[] _targets = new uint[Levels];
    private int _places;

    /// <summary>The land has changed everywhere.</summary>
    public void Forget() => Array.Clear(_cells);

    /// <summary>It has changed between these corners.</summary>
    public void Forget(Vector2 low, Vector2 high)
    {
        for (var z = Row(low); z <= Row(high); z++)
            for (var x = Column(low); x <= Column(high); x++)
                if (At(x, z) == (x, z)) At(x, z) = null;
    }

    /// <summary>Paints some of what is missing between these corners. True if nothing was.</summary>
    public bool Take(Vector2 low, Vector2 high, float pixelsInMetre)
    {
        int left = Column(low), right = Column(high), near = Row(low), far = Row(high);
        if (pixelsInMetre > Finest || right - left >= Columns || far - near >= Rows) return false;
        var missing = 0;
        for (var z = near; z <= far && missing < MostAtOnce; z++)
            for (var x = left; x <= right && missing < MostAtOnce; x++)
            {
                if (At(x, z) == (x, z)) continue;
                At(x, z) = (x, z);
                _next[missing++] = new(x, z);
            }
        if (missing > 0) Paint(missing);
        return missing == 0;
    }

    private static int Column(Vector2 spot) => (int)MathF.Floor(spot.X / Metres.X);

    private static int Row(Vector2 spot) => (int)MathF.Floor(spot.Y / Metres.Y);

    private ref (int X, int Z)? At(int x, int z) => ref _cells[(z & Rows - 1) * Columns + (x & Columns - 1)];

    private void Paint(int count)
    {
        if (_targets[0] == 0) Make();
        _gl.Disable(EnableCap.DepthTest);
        _gl.Disable(EnableCap.CullFace);
        _gl.Disable(EnableCap.Blend);
        _gl.UseProgram(shaders.Sheet.Id);
        fixed (Vector2* cells = _next) _gl.Uniform2(_places, (uint)count, (float*)cells);
        for (var level = 0; level < Levels; level++)
        {
            _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _targets[level]);
            _gl.Viewport(0, 0, (uint)(Columns * Cell >> level), (uint)(Rows * Cell >> level));
            _gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)count);
        }
    }

    private void Make()
    {
        _places = _gl.GetUniformLocation(shaders.Sheet.Id, "cells");
        _gl.Activate(Unit.sheet);
        var sheet = graphics.Texture(InternalFormat.Rgba8, Columns * Cell, Rows * Cell, PixelFormat.Rgba, PixelType.UnsignedByte, GLEnum.LinearMipmapLinear);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.Repeat);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.Repeat);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, Levels - 1);
        _gl.GenerateMipmap(TextureTarget.Texture2D);
        for (var level = 0; level < Levels; level++)
        {
            _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _targets[level] = _gl.GenFramebuffer());
            _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, sheet, level);
        }
        _gl.Activate(Unit.free);
    }
}
