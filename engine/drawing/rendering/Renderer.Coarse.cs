using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

// The world with fewer pixels than the window has, for cards that are too slow for all of them.
public sealed unsafe partial class Renderer
{
    private PictureTarget? _coarse;
    private Handle? _coarseDepths;
    private Vector2 _coarseSize;
    private uint _enlarge;

    private void DrawCoarse(Views views, Camera camera, Vector2 window)
    {
        var size = Vector2.Max(new((int)(window.X * views.Sharpness), (int)(window.Y * views.Sharpness)), Vector2.One);
        if (_coarse == null || size != _coarseSize) MakeCoarse(size);
        DrawWhole(views, camera, camera.Matrix, _coarse!.Smooth.Id, size);
        Resolve(_coarse, size, ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);

        Target(WindowTarget, window);
        _gl.DepthFunc(DepthFunction.Always);
        _gl.Disable(EnableCap.CullFace);
        _gl.UseProgram(_enlarge);
        _gl.Bind(Unit.depths, _coarseDepths!.Id);
        _gl.Bind(Unit.free, _coarse.Texture.Id);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear); // it is only made larger
        _gl.BindVertexArray(_empty);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        _gl.DepthFunc(DepthFunction.Less);
        _graphics.Passes?.End(Pass.Enlarging);
        DrawCalls++;
    }

    private void MakeCoarse(Vector2 size)
    {
        _coarse = Make((int)size.X, (int)size.Y);
        _coarseSize = size;
        var depths = MakeDepths(size, GLEnum.Nearest);
        _coarseDepths = new(_graphics, depths, Graphics.DeleteTexture);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _coarse.Plain.Id);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, depths, 0);
        if (_enlarge != 0) return;
        _gl.UseProgram(_enlarge = _graphics.Program("coarse.glsl"));
        _gl.Uniform1(_gl.GetUniformLocation(_enlarge, nameof(Unit.depths)), (int)Unit.depths);
    }

    /// <summary>Makes one pixel of each group of samples.</summary>
    private void Resolve(PictureTarget target, Vector2 size, ClearBufferMask what = ClearBufferMask.ColorBufferBit)
    {
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, target.Smooth.Id);
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, target.Plain.Id);
        _gl.BlitFramebuffer(0, 0, (int)size.X, (int)size.Y, 0, 0, (int)size.X, (int)size.Y, what, BlitFramebufferFilter.Nearest);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
    }
}
