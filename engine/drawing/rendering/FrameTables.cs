using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>What shaders look up while a picture is drawn: the <see cref="FrameBlock"/>, and all that a <see cref="DrawList"/> has gathered.</summary>
internal sealed unsafe class FrameTables
{
    private readonly GL _gl;
    private readonly uint _block, _instances, _firsts;

    public FrameTables(Graphics graphics)
    {
        _gl = graphics.Gl;
        _block = _gl.GenBuffer();
        _gl.BindBuffer(BufferTargetARB.UniformBuffer, _block);
        _gl.BufferData(BufferTargetARB.UniformBuffer, (nuint)sizeof(FrameBlock), null, BufferUsageARB.DynamicDraw);
        MakeLines(graphics, Unit.bones, DrawList.BoneTexels, DrawList.MostFigures);
        MakeLines(graphics, Unit.materials, DrawList.MaterialTexels, DrawList.MostMaterials);
        _instances = MakeBuffer(Unit.instances, SizedInternalFormat.Rgba32f);
        _firsts = MakeBuffer(Unit.firsts, SizedInternalFormat.R32i);
        _gl.Activate(Unit.free);
    }

    /// <summary>The bones and materials of all figures.</summary>
    public void Send(DrawList list)
    {
        SendLines(Unit.bones, list.Bones, DrawList.BoneTexels, list.Figures);
        SendLines(Unit.materials, list.Materials, DrawList.MaterialTexels, Math.Min(list.MaterialLines, DrawList.MostMaterials));
    }

    public void Send(InstanceTable instances)
    {
        if (instances.Count == 0) return;
        SendBuffer(_instances, instances.All);
        SendBuffer(_firsts, instances.Firsts);
    }

    public void Send(in FrameBlock frame)
    {
        _gl.BindBuffer(BufferTargetARB.UniformBuffer, _block);
        fixed (FrameBlock* data = &frame) _gl.BufferSubData(BufferTargetARB.UniformBuffer, 0, (nuint)sizeof(FrameBlock), data);
        _gl.BindBufferBase(BufferTargetARB.UniformBuffer, 0, _block);
    }

    /// <summary>A texture with a line for each figure or material. It stays bound to its unit, which nobody else uses.</summary>
    private void MakeLines(Graphics graphics, Unit unit, int width, int lines)
    {
        _gl.Activate(unit);
        graphics.Texture(InternalFormat.Rgba32f, width, lines, PixelFormat.Rgba, PixelType.Float, GLEnum.Nearest);
    }

    private void SendLines(Unit unit, Vector4[] texels, int width, int lines)
    {
        if (lines == 0) return;
        _gl.Activate(unit);
        fixed (Vector4* data = texels) _gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, (uint)width, (uint)lines, PixelFormat.Rgba, PixelType.Float, data);
    }

    /// <summary>A buffer that shaders read as a texture of this unit.</summary>
    private uint MakeBuffer(Unit unit, SizedInternalFormat format)
    {
        var buffer = _gl.GenBuffer();
        _gl.BindBuffer(BufferTargetARB.TextureBuffer, buffer);
        _gl.BufferData(BufferTargetARB.TextureBuffer, (nuint)sizeof(Instance), null, BufferUsageARB.StreamDraw);
        _gl.Activate(unit);
        _gl.BindTexture(TextureTarget.TextureBuffer, _gl.GenTexture());
        _gl.TexBuffer(TextureTarget.TextureBuffer, format, buffer);
        return buffer;
    }

    private void SendBuffer<T>(uint buffer, ReadOnlySpan<T> data) where T : unmanaged
    {
        _gl.BindBuffer(BufferTargetARB.TextureBuffer, buffer);
        _gl.BufferData(BufferTargetARB.TextureBuffer, data, BufferUsageARB.StreamDraw);
    }
}
