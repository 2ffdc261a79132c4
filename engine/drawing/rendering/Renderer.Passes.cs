using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

// The passes of which a picture is made. Each draws from the list that was sent last.
public sealed partial class Renderer
{
    private const int OutlineSides = 8; // as in world.glsl

    private static readonly Pass[] SolidPasses = [Pass.Things, Pass.Ground, Pass.Grass];
    private static readonly ViewKind[] Kinds = [ViewKind.Still, ViewKind.Figure, ViewKind.Coated];

    private void DrawShadows(bool areSeen)
    {
        if (Shadows.Size == 0) return;
        Target(Shadows.Target, new(Shadows.Size));
        _gl.Clear(ClearBufferMask.DepthBufferBit);
        DrawShadows(_painter, _list.Shadows, _list.Instances, areSeen);
    }

    private void DrawShadows(BatchPainter painter, List<Batch> batches, InstanceTable instances, bool areSeen)
    {
        if (!areSeen) return;
        _gl.Enable(EnableCap.PolygonOffsetFill);
        _gl.PolygonOffset(factor: 1.5f, units: 2); // or a surface would shade itself
        foreach (var kind in Kinds) painter.DrawAll(batches, instances, kind, _shaders.Shadow.Of(kind));
        foreach (var kind in Kinds) painter.DrawAll(batches, instances, kind, _shaders.FadingShadow.Of(kind), fades: true);
        _gl.Disable(EnableCap.PolygonOffsetFill);
    }

    /// <param name="view">That of the whole picture, or of the part that this context draws.</param>
    private void Draw(Pass pass, in Exposure exposure, BatchPainter painter, List<Batch> batches, InstanceTable instances, in Matrix4x4 view)
    {
        var hasGround = exposure.Views?.Ground != null;
        if (pass == Pass.Things) DrawThings(painter, exposure.Shaders, batches, instances, isAsleep: hasGround && _ground.IsAsleep);
        else if (hasGround && pass == Pass.Ground) _ground.DrawLand(painter, exposure.Shaders, view, exposure.Eye, isPrepared: !exposure.IsPicture);
        else if (hasGround && pass == Pass.Grass) _ground.DrawPlants(painter, exposure.Shaders, view, exposure.Views!.Quality.Grass);
    }

    /// <param name="isAsleep">The land sleeps somewhere, so that anything may wear moss.</param>
    private static void DrawThings(BatchPainter painter, SolidShaders shaders, List<Batch> batches, InstanceTable instances, bool isAsleep)
    {
        if (!isAsleep) painter.DrawAll(batches, instances, ViewKind.Still, shaders.World, Surface.Dry);
        painter.DrawAll(batches, instances, ViewKind.Still, shaders.Weathered, isAsleep ? Surface.Whole : Surface.Water);
        painter.DrawAll(batches, instances, ViewKind.Figure, shaders.Figure);
        painter.DrawAll(batches, instances, ViewKind.Coated, shaders.Coated);
        painter.DrawCut(batches, instances, shaders.Cut);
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
        foreach (var batch in _list.Outlines) _painter.Draw(batch with { First = batch.First + 1 }, ShaderOfLine(batch));
        _gl.Enable(EnableCap.DepthTest);

        _gl.ColorMask(true, true, true, false);
        _gl.Enable(EnableCap.Blend);
        _gl.BlendFunc(BlendingFactor.DstAlpha, BlendingFactor.OneMinusDstAlpha);
        _gl.CullFace(TriangleFace.Front);
        _gl.DepthMask(false); // a line is drawn nearer than its thing, and would hide the marks on that
        foreach (var batch in _list.Outlines) _painter.Draw(batch, ShaderOfLine(batch), OutlineSides);
        _gl.DepthMask(true);
        _gl.CullFace(TriangleFace.Back);
        _gl.Disable(EnableCap.Blend);

        _gl.ColorMask(false, false, false, true);
        _gl.Clear(ClearBufferMask.ColorBufferBit);
        _gl.ColorMask(true, true, true, true);
        _gl.Disable(EnableCap.CullFace);
    }

    private Shader ShaderOfLine(in Batch batch) => batch.Kind == ViewKind.Still ? _shaders.Outline : _shaders.FigureOutline;

    /// <summary>First only how near they are, then their colour: so each shows its front, and never its own inside.</summary>
    private void DrawGlassy()
    {
        _gl.Enable(EnableCap.ClipDistance0);
        _gl.ColorMask(false, false, false, false);
        foreach (var batch in _list.Fronts) _painter.Draw(batch, _shaders.Front.Of(batch.Kind), batch.Count);
        _gl.ColorMask(true, true, true, true);
        _gl.DepthMask(false);
        _gl.DepthFunc(DepthFunction.Lequal);
        _gl.Enable(EnableCap.Blend);
        _gl.BlendFuncSeparate(BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha, BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        foreach (var batch in _list.Glassy) _painter.Draw(batch, _shaders.Glass.Of(batch.Kind), batch.Count);
        _gl.DepthFunc(DepthFunction.Less);
        _gl.DepthMask(true);
        _gl.Disable(EnableCap.Blend);
        _gl.Disable(EnableCap.ClipDistance0);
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
        SendList();
        Target(_ground.HeightTarget, new(GroundPainter.HeightSize));
        _gl.ClearColor(0, 0, 0, 0);
        _gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        _painter.DrawAll(_list.Batches, _list.Instances, ViewKind.Still, _shaders.Heights);
        _ground.TakeHeights();

        Target(_ground.ShadeTarget, new(GroundPainter.ShadeSize));
        _gl.Disable(EnableCap.DepthTest);
        DrawEverywhere(_shaders.Shades);
        _graphics.Slate?.Soil();
    }

    /// <summary>On all that is exposure. What lights up by itself is left to its own shaders.</summary>
    private void DrawLight(UnlitTarget unlit, uint target, Vector2 size)
    {
        Target(unlit.Lit, size);
        _gl.Disable(EnableCap.DepthTest);
        unlit.Bind();
        DrawEverywhere(_shaders.Light);
        Target(target, size);
        foreach (var kind in Kinds) _painter.DrawAll(_list.Flashing, _list.Instances, kind, _shaders.Whole.Of(kind));
        _painter.DrawCut(_list.Flashing, _list.Instances, _shaders.Lit.Cut);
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
        _painter.DrawCalls++;
    }
}
