using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

// The world with fewer pixels than the window has, for cards that are too slow for all of them.
public sealed unsafe partial class Renderer
{
    private PictureTarget? _coarse;
    private Vector2 _coarseSize;
    private uint _enlarge;

    private void DrawCoarse(Views views, Camera camera, Vector2 window)
    {
        var size = Vector2.Max(new((int)(window.X * views.Sharpness), (int)(window.Y * views.Sharpness)), Vector2.One);
        if (_coarse == null || size != _coarseSize) (_coarse, _coarseSize) = (Make((int)size.X, (int)size.Y), size);
        DrawWhole(views, camera, camera.Matrix, _coarse.Smooth.Id, size);
        Resolve(_coarse, size);

        if (_enlarge == 0) _enlarge = _graphics.Program("coarse.glsl");
        Target(0, window);
        _gl.Disable(EnableCap.DepthTest);
        _gl.Disable(EnableCap.CullFace);
        _gl.UseProgram(_enlarge);
        _gl.ActiveTexture(TextureUnit.Texture0);
        _gl.BindTexture(TextureTarget.Texture2D, _coarse.Texture.Id);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear); // it is only made larger
        _gl.BindVertexArray(_empty);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        DrawCalls++;
    }

    /// <summary>Makes one pixel of each group of samples.</summary>
    private void Resolve(PictureTarget target, Vector2 size)
    {
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, target.Smooth.Id);
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, target.Plain.Id);
        _gl.BlitFramebuffer(0, 0, (int)size.X, (int)size.Y, 0, 0, (int)size.X, (int)size.Y, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
    }
}
