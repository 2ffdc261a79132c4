using System.Collections.Concurrent;
using System.Numerics;
using System.Reflection;
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>What everybody who draws shares: the graphics card, its programs and the textures of pictures.</summary>
/// <param name="openSide">Opens another context that draws beside the main one, if this machine can.</param>
public sealed unsafe class Graphics(GL gl, Func<SideThread?>? openSide = null)
{
    private sealed class Copy
    {
        public Handle? Texture;
        public int Version;
    }

    private static readonly string[] Processors = ["llvmpipe", "softpipe", "SwiftShader", "Software", "Basic Render"]; // as drivers call themselves

    private readonly ConditionalWeakTable<Picture, Copy> _copies = [];
    private readonly ConcurrentQueue<Handle> _dropped = new();
    private readonly uint _empty = gl.GenVertexArray();
    private int _unneeded; // of those that were dropped

    public GL Gl => gl;

    /// <summary>No graphics card helps, and every sample takes time that somebody waits for.</summary>
    public bool IsProcessor { get; } = gl.GetStringS(StringName.Renderer) is { } name && Processors.Any(name.Contains);

    /// <summary>Those of the main context.</summary>
    internal Switches Switches { get; } = new(gl);

    internal SideThread? OpenSide() => openSide?.Invoke();

    /// <summary>What the window shows of the world. Whoever draws last of all that belongs there finishes its sheet.</summary>
    internal Draft Shown { get => field ??= new(this); set; }

    /// <summary>Knows whether anybody has to draw the world.</summary>
    internal Backdrop Backdrop => field ??= new(this);

    /// <summary>
    /// Returns when nobody draws beside the main context. Whoever changes a texture calls it first: a driver has all contexts take theirs again
    /// with whatever they draw next, in their turn or not (<see cref="DriverTurn"/>).
    /// </summary>
    internal Action AwaitOthers { get; set; } = static () => { };

    /// <summary>Only where the processor draws.</summary>
    internal CleanSlate? Slate => IsProcessor ? field ??= new(this) : null;

    /// <summary>All that were built, by the names of their files and of what they do.</summary>
    internal Dictionary<uint, string> Programs { get; } = [];

    internal Retouch Retouch => field ??= new(this);

    /// <summary>Of those who draw at the same time.</summary>
    internal DriverTurn Turn { get; } = new();

    /// <summary>While there is one, it measures each pass.</summary>
    internal PassWatch? Passes { get; set; }

    /// <summary>The textures of pictures that have changed since somebody last cleared this.</summary>
    internal HashSet<uint> Renewed { get; } = [];

    /// <summary>One triangle over the whole target.</summary>
    internal void Cover(uint program, in Manner manner)
    {
        Switches.Begin(manner);
        gl.UseProgram(program);
        gl.BindVertexArray(_empty);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    /// <summary>The texture of a picture, made when it is first asked for and brought up to date when the picture has changed.</summary>
    public uint Texture(Picture picture)
    {
        var copy = _copies.GetOrCreateValue(picture);
        if (copy.Texture != null && copy.Version == picture.Version) return copy.Texture.Id;
        AwaitOthers();
        fixed (byte* pixels = picture.Pixels)
        {
            if (copy.Texture == null)
            {
                copy.Texture = new(
                    this,
                    Texture(InternalFormat.Rgba8, picture.Width, picture.Height, PixelFormat.Rgba, PixelType.UnsignedByte, GLEnum.LinearMipmapLinear, pixels),
                    DeleteTexture);
                MakeLevels(InternalFormat.Rgba8, picture.Width, picture.Height, PixelFormat.Rgba, PixelType.UnsignedByte);
            }
            else
            {
                gl.BindTexture(TextureTarget.Texture2D, copy.Texture.Id);
                gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, (uint)picture.Width, (uint)picture.Height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
            }
        }
        Shrink(copy.Texture.Id, picture.Width, picture.Height);
        copy.Version = picture.Version;
        Renewed.Add(copy.Texture.Id);
        return copy.Texture.Id;
    }

    /// <summary>This texture is the picture from now on: what is drawn into it need not pass through memory.</summary>
    internal void Adopt(Picture picture, Handle texture)
    {
        var copy = _copies.GetOrCreateValue(picture);
        copy.Texture = texture;
        Renewed.Add(texture.Id);
        copy.Version = picture.Version;
    }

    public uint Texture(InternalFormat format, int width, int height, PixelFormat pixels, PixelType type, GLEnum filter, void* data = null)
    {
        var texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, format, (uint)width, (uint)height, 0, pixels, type, data);
        Smooth(filter);
        return texture;
    }

    /// <summary>Room for the smaller copies of the texture that is bound. They are empty until it is shrunk, or drawn into.</summary>
    internal void MakeLevels(InternalFormat format, int width, int height, PixelFormat pixels, PixelType type)
    {
        for (var level = 1; Math.Max(width, height) >> level > 0; level++)
        {
            var (w, h) = ((uint)Math.Max(width >> level, 1), (uint)Math.Max(height >> level, 1));
            gl.TexImage2D(TextureTarget.Texture2D, level, format, w, h, 0, pixels, type, null);
        }
    }

    /// <summary>Makes the smaller copies of this texture, which is bound.</summary>
    internal void Shrink(uint texture, int width, int height)
    {
        if (Slate is { } slate) slate.Shrink(texture, width, height);
        else gl.GenerateMipmap(TextureTarget.Texture2D);
    }

    internal uint Depths(Vector2 size, GLEnum filter) =>
        Texture(InternalFormat.DepthComponent24, (int)size.X, (int)size.Y, PixelFormat.DepthComponent, PixelType.UnsignedInt, filter);

    public uint Buffer<T>(BufferTargetARB target, ReadOnlySpan<T> data, BufferUsageARB usage = BufferUsageARB.StaticDraw) where T : unmanaged
    {
        var buffer = gl.GenBuffer();
        gl.BindBuffer(target, buffer);
        gl.BufferData(target, data, usage);
        return buffer;
    }

    public void Attribute(uint index, int size, VertexAttribPointerType type, bool normalized, int stride, int offset, uint divisor = 0)
    {
        gl.EnableVertexAttribArray(index);
        gl.VertexAttribPointer(index, size, type, normalized, (uint)stride, (void*)offset);
        gl.VertexAttribDivisor(index, divisor);
    }

    /// <summary>Builds a shader file, whose two halves are told apart by VERTEX and FRAGMENT. A head, if given, is put before it.</summary>
    public uint Program(string file, string? head = null, params ReadOnlySpan<string> defines) => Program(file, head, [], defines);

    /// <param name="kept">What its corners leave in a buffer.</param>
    internal uint Program(string file, string? head, string[] kept, ReadOnlySpan<string> defines)
    {
        var start = "#version 330 core\n";
        foreach (var define in defines) start += $"#define {define}\n";
        var program = gl.CreateProgram();
        foreach (var (type, name) in new[] { (ShaderType.VertexShader, "VERTEX"), (ShaderType.FragmentShader, "FRAGMENT") })
        {
            var shader = gl.CreateShader(type);
            gl.ShaderSource(shader, $"{start}#define {name}\n{(head == null ? "" : Source(head))}\n{Source(file)}");
            gl.CompileShader(shader);
            if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
                throw new InvalidOperationException($"{file}, {name}: {gl.GetShaderInfoLog(shader)}");
            gl.AttachShader(program, shader);
            gl.DeleteShader(shader); // goes with its program
        }
        if (kept.Length > 0) gl.TransformFeedbackVaryings(program, (uint)kept.Length, kept, TransformFeedbackBufferMode.InterleavedAttribs);
        gl.LinkProgram(program);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0) throw new InvalidOperationException($"{file}: {gl.GetProgramInfoLog(program)}");
        Programs[program] = $"{file} {string.Join(' ', defines!)}".TrimEnd();
        return program;
    }

    internal void Drop(Handle handle) => _dropped.Enqueue(handle);

    /// <summary>Deletes what nobody has needed since the last time. What was dropped only now may still be shown in one more frame.</summary>
    internal void Sweep()
    {
        for (; _unneeded > 0 && _dropped.TryDequeue(out var handle); _unneeded--) handle.Delete();
        _unneeded = _dropped.Count;
    }

    internal static void DeleteTexture(GL gl, uint texture) => gl.DeleteTexture(texture);

    internal static void DeleteBuffer(GL gl, uint buffer) => gl.DeleteBuffer(buffer);

    internal static void DeleteArray(GL gl, uint array) => gl.DeleteVertexArray(array);

    internal static void DeleteFramebuffer(GL gl, uint framebuffer) => gl.DeleteFramebuffer(framebuffer);

    internal static void DeleteRenderbuffer(GL gl, uint renderbuffer) => gl.DeleteRenderbuffer(renderbuffer);

    private static string Source(string name)
    {
        using var reader = new StreamReader(Assembly.GetExecutingAssembly().GetManifestResourceStream(name)!);
        return reader.ReadToEnd();
    }

    private void Smooth(GLEnum filter)
    {
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)(filter == GLEnum.Nearest ? GLEnum.Nearest : GLEnum.Linear));
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
    }
}
