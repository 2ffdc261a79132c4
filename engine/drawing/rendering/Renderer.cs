using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws the worlds that are shown to it.</summary>
public sealed class Renderer(Graphics graphics)
{
    public Graphics Graphics => graphics;

    /// <summary>Draws this world in every frame until the result is disposed.</summary>
    public IDisposable Show(World world) => world.Frame.On(Phase.Drawing, () => Draw(world));

    public void Draw(World world)
    {
        var size = world.Input.Size;
        graphics.Gl.Viewport(0, 0, (uint)size.X, (uint)size.Y);
        graphics.Gl.ClearColor(0.93f, 0.90f, 0.80f, 1);
        graphics.Gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
    }
}
