using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>The first thing in a new window: one picture, drawn with as little as can be, before anything else is ready.</summary>
public static unsafe class Splash
{
    public static void Draw(Graphics graphics, Picture picture, Vector2 size)
    {
        var gl = graphics.Gl;
        uint program = graphics.Program("splash.glsl"), texture;
        fixed (byte* pixels = picture.Pixels)
            texture = graphics.Texture(InternalFormat.Rgba8, picture.Width, picture.Height, PixelFormat.Rgba, PixelType.UnsignedByte, GLEnum.Linear, pixels);
        var shares = size / new Vector2(picture.Width, picture.Height);
        gl.Viewport(0, 0, (uint)size.X, (uint)size.Y);
        gl.UseProgram(program);
        gl.Uniform2(gl.GetUniformLocation(program, "part"), shares / MathF.Max(shares.X, shares.Y));
        graphics.Cover(program, Manner.Sheet);
        gl.DeleteTexture(texture);
        gl.DeleteProgram(program);
    }
}
