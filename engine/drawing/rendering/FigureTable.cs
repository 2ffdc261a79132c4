using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>The bones and materials of all figures, as shaders look them up: a line for each.</summary>
internal sealed unsafe class FigureTable
{
    private readonly GL _gl;
    private readonly uint _bones, _materials;

    public FigureTable(Graphics graphics)
    {
        _gl = graphics.Gl;
        _gl.Activate(Unit.free);
        _bones = Make(DrawList.BoneTexels, DrawList.MostFigures);
        _materials = Make(DrawList.MaterialTexels, DrawList.MostMaterials);

        uint Make(int width, int lines) =>
            graphics.Texture(InternalFormat.Rgba32f, width, lines, PixelFormat.Rgba, PixelType.Float, GLEnum.Nearest);
    }

    /// <summary>Shaders look at this one from now on.</summary>
    public void Bind()
    {
        _gl.Bind(Unit.bones, _bones);
        _gl.Bind(Unit.materials, _materials);
    }

    public void Send(DrawList list)
    {
        Send(Unit.bones, _bones, list.Bones, DrawList.BoneTexels, list.Figures);
        Send(Unit.materials, _materials, list.Materials, DrawList.MaterialTexels, Math.Min(list.MaterialLines, DrawList.MostMaterials));
    }

    private void Send(Unit unit, uint texture, Vector4[] texels, int width, int lines)
    {
        _gl.Bind(unit, texture);
        if (lines == 0) return;
        fixed (Vector4* data = texels) _gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, (uint)width, (uint)lines, PixelFormat.Rgba, PixelType.Float, data);
    }
}
