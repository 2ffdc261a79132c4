using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

// The passes of which a picture is made. Each draws from the list that was sent last.
public sealed unsafe partial class Renderer
{
    private const int OutlineSides = 8; // as in world.glsl
    private const int Portion = 50_000; // triangles

    private long _untold;

    private void DrawShadows(bool areSeen = true)
    {
        if (_shadows.Size == 0) return;
        Target(_shadows.Target, new(_shadows.Size));
        _gl.Clear(ClearBufferMask.DepthBufferBit);
        if (!areSeen) return;
        _gl.Enable(EnableCap.PolygonOffsetFill);
        _gl.PolygonOffset(factor: 1.5f, units: 2); // or a surface would shade itself
        DrawAll(_list.Shadows, ViewKind.Still, _shaders.Shadow);
        DrawAll(_list.Shadows, ViewKind.Figure, _shaders.FigureShadow);
        DrawAll(_list.Shadows, ViewKind.Coated, _shaders.FigureShadow);
        _gl.Disable(EnableCap.PolygonOffsetFill);
    }

    /// <param name="isAsleep">The land sleeps somewhere, so that anything may wear moss.</param>
    private void DrawThings(SolidShaders shaders, bool isAsleep)
    {
        if (!isAsleep) DrawAll(_list.Batches, ViewKind.Still, shaders.World, Surface.Dry);
        DrawAll(_list.Batches, ViewKind.Still, shaders.Weathered, isAsleep ? Surface.Whole : Surface.Water);
        DrawAll(_list.Batches, ViewKind.Figure, shaders.Figure);
        DrawAll(_list.Batches, ViewKind.Coated, shaders.Coated);
    }

    /// <summary>
    /// The far side of a thing, pushed a little to all sides, looks out behind it like a line. Things that are lit up together have one line
    /// around all of them: where any of them is, the picture's opacity is 0 for a moment, and no line is drawn.
    /// </summary>
    private void DrawOutlines()
    {
        if (_list.Outlines.Count == 0) return;
        _gl.Enable(EnableCap.CullFace);
        _gl.ColorMask(false, false, false, true);
        _gl.ClearColor(0, 0, 0, 1);
        _gl.Clear(ClearBufferMask.ColorBufferBit);
        _gl.Disable(EnableCap.DepthTest);
        foreach (var batch in _list.Outlines) DrawBatch(batch with { First = batch.First + 1 }, ShaderOfLine(batch));
        _gl.Enable(EnableCap.DepthTest);

        _gl.ColorMask(true, true, true, false);
        _gl.Enable(EnableCap.Blend);
        _gl.BlendFunc(BlendingFactor.DstAlpha, BlendingFactor.OneMinusDstAlpha);
        _gl.CullFace(TriangleFace.Front);
        foreach (var batch in _list.Outlines) DrawBatch(batch, ShaderOfLine(batch), OutlineSides);
        _gl.CullFace(TriangleFace.Back);
        _gl.Disable(EnableCap.Blend);

        _gl.ColorMask(false, false, false, true);
        _gl.Clear(ClearBufferMask.ColorBufferBit);
        _gl.ColorMask(true, true, true, true);
        _gl.Disable(EnableCap.CullFace);
    }

    private Shader ShaderOfLine(in Batch batch) => batch.Kind == ViewKind.Still ? _shaders.Outline : _shaders.FigureOutline;

    private Shader ShaderOf(ViewKind kind) =>
        kind switch { ViewKind.Still => _shaders.Lit.Weathered, ViewKind.Figure => _shaders.Lit.Figure, _ => _shaders.Lit.Coated };

    /// <summary>
    /// First only how near they are, then their colour: so each shows its front, and never its own inside. In what has nearly
    /// faded nobody sees that, and it leaves no trace by which the prices and marks behind it would be cut.
    /// </summary>
    private void DrawGlassy()
    {
        _gl.Enable(EnableCap.CullFace);
        _gl.ColorMask(false, false, false, false);
        foreach (var batch in _list.Fading) DrawBatch(batch, ShaderOf(batch.Kind), batch.Count);
        _gl.ColorMask(true, true, true, true);
        _gl.DepthMask(false);
        _gl.DepthFunc(DepthFunction.Lequal);
        _gl.Enable(EnableCap.Blend);
        _gl.BlendFuncSeparate(BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha, BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        foreach (var batch in _list.Glassy) DrawBatch(batch, ShaderOf(batch.Kind), batch.Count);
        _gl.DepthFunc(DepthFunction.Less);
        _gl.DepthMask(true);
        _gl.Disable(EnableCap.Blend);
        _gl.Disable(EnableCap.CullFace);
    }

    /// <summary>How high everything stands, once from above, for the soft shade around things.</summary>
    private void DrawHeights(Views views, GroundPlan plan)
    {
        const float Aloft = 50, Deepest = 10; // metres above and below the ground
        _list.Clear();
        foreach (var group in views.Groups)
            if (group.Kind == ViewKind.Still) _list.AddAll(group, static view => view.ShadesGround);
        var middle = new Vector3(plan.Corner.X + plan.Span / 2, 0, plan.Corner.Y + plan.Span / 2);
        var fromAbove = Matrix4x4.CreateLookAtLeftHanded(middle + Vector3.UnitY * Aloft, middle, Vector3.UnitZ);
        Send(new() { ViewProjection = fromAbove * Matrix4x4.CreateOrthographicLeftHanded(plan.Span, plan.Span, 1, Aloft + Deepest) });
        Target(_ground.HeightTarget, new(GroundPainter.HeightSize));
        _gl.ClearColor(0, 0, 0, 0);
        _gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        DrawAll(_list.Batches, ViewKind.Still, _shaders.Heights);
        _gl.Activate(Unit.heights);
        _gl.GenerateMipmap(TextureTarget.Texture2D);

        Target(_ground.ShadeTarget, new(GroundPainter.ShadeSize));
        _gl.Disable(EnableCap.DepthTest);
        DrawEverywhere(_shaders.Shades);
    }

    /// <summary>On all that is solid. What lights up by itself is left to its own shaders.</summary>
    private void DrawLight(UnlitTarget unlit, uint target, Vector2 size)
    {
        Target(unlit.Lit, size);
        _gl.Disable(EnableCap.DepthTest);
        unlit.Bind();
        DrawEverywhere(_shaders.Light);
        Target(target, size);
        foreach (var batch in _list.Flashing) DrawBatch(batch, ShaderOf(batch.Kind), batch.Count);
    }

    private void DrawSky()
    {
        _gl.DepthFunc(DepthFunction.Lequal); // it lies at the very back
        DrawEverywhere(_shaders.Sky);
        _gl.DepthFunc(DepthFunction.Less);
    }

    /// <summary>One triangle over the whole target.</summary>
    private void DrawEverywhere(in Shader shader)
    {
        _gl.Disable(EnableCap.CullFace);
        _gl.UseProgram(shader.Id);
        _gl.BindVertexArray(_empty);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        DrawCalls++;
    }

    private void DrawAll(List<Batch> batches, ViewKind kind, in Shader shader, Surface surface = Surface.Whole)
    {
        foreach (var batch in batches)
        {
            if (batch.Kind != kind || batch.Shape.Part(surface) is not { Length: > 0 } part) continue;
            if (batch.Count <= Medley.MostInstances && _list.IsFoundByMesh(batch)) _medley.Add(batch.Model, part, batch.Count);
            else DrawBatch(batch, shader, batch.Count, surface);
            Triangles += part.Length / 3 * batch.Count;
            if ((_untold += part.Length / 3 * batch.Count) > Portion) Hurry(shader);
        }
        DrawCalls += _medley.Draw(_store, shader);
    }

    /// <summary>Where the processor draws, its other cores begin with what they have heard so far, while this one tells them the rest.</summary>
    private void Hurry(in Shader shader)
    {
        DrawCalls += _medley.Draw(_store, shader);
        _gl.Flush();
        _untold = 0;
    }

    private void DrawBatch(in Batch batch, in Shader shader, int count = 1, Surface surface = Surface.Whole)
    {
        var (model, part) = (batch.Model, batch.Shape.Part(surface));
        _gl.UseProgram(shader.Id);
        _gl.Uniform1(shader.First, batch.First);
        _gl.BindVertexArray(model.Array);
        _gl.DrawElementsInstancedBaseVertex(
            PrimitiveType.Triangles,
            part.Length,
            DrawElementsType.UnsignedShort,
            (void*)part.Offset,
            (uint)count,
            model.FirstVertex);
        DrawCalls++;
    }
}
