/*
 * Keeps one uniform buffer and two buffer textures on the card for shaders to read. The
 * constructor makes all three and leaves each texture bound to its own unit. From then on the two
 * Send methods only refill the buffers, so new data reaches the shaders without a texture being
 * bound again.
 */
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>What shaders look up while a picture is drawn: the <see cref="FrameBlock"/>, and the instances of a <see cref="DrawList"/>.</summary>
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
        _instances = MakeBuffer(Unit.instances, SizedInternalFormat.Rgba32f);
        _firsts = MakeBuffer(Unit.firsts, SizedInternalFormat.R32i);
        // Texture binds that follow land on this unit and leave the one of the firsts alone.
        _gl.Activate(Unit.free);
    }

    public void Send(InstanceTable instances)
    {
        // With no instances, both buffers keep what they held before.
        if (instances.Count == 0) return;
        SendBuffer(_instances, instances.All);
        SendBuffer(_firsts, instances.Firsts);
    }

    public void Send(in FrameBlock frame)
    {
        _gl.BindBuffer(BufferTargetARB.UniformBuffer, _block);
        // Overwrites in place, which works because the constructor reserved exactly one
        // FrameBlock.
        fixed (FrameBlock* data = &frame) _gl.BufferSubData(BufferTargetARB.UniformBuffer, 0, (nuint)sizeof(FrameBlock), data);
        _gl.BindBufferBase(BufferTargetARB.UniformBuffer, 0, _block);
    }

    /// <summary>A buffer that shaders read as a texture of this unit.</summary>
    private uint MakeBuffer(Unit unit, SizedInternalFormat format)
    {
        var buffer = _gl.GenBuffer();
        _gl.BindBuffer(BufferTargetARB.TextureBuffer, buffer);
        _gl.BufferData(BufferTargetARB.TextureBuffer, (nuint)sizeof(Instance), null, BufferUsageARB.StreamDraw);
        _gl.Activate(unit);
        _gl.BindTexture(TextureTarget.TextureBuffer, _gl.GenTexture());
        // The texture refers to the buffer, not to its present storage, so it also sees what
        // SendBuffer allocates later.
        _gl.TexBuffer(TextureTarget.TextureBuffer, format, buffer);
        return buffer;
    }

    private void SendBuffer<T>(uint buffer, ReadOnlySpan<T> data) where T : unmanaged
    {
        _gl.BindBuffer(BufferTargetARB.TextureBuffer, buffer);
        // Allocates anew at the size of the data, so the count may grow or shrink between calls.
        _gl.BufferData(BufferTargetARB.TextureBuffer, data, BufferUsageARB.StreamDraw);
    }
}
