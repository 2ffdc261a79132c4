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
        painter.Switches.Begin(Manner.Shadow);
        foreach (var kind in Kinds) painter.DrawAll(batches, instances, kind, _shaders.Shadow.Of(kind));
        foreach (var kind in Kinds) painter.DrawAll(batches, instances, kind, _shaders.FadingShadow.Of(kind), fades: true);
    }

    /// <param name="view">That of the whole picture, or of the part that this context draws.</param>
    private void Draw(Pass pass, in Exposure exposure, BatchPainter painter, List<Batch> batches, InstanceTable instances, in Matrix4x4 view)
    {
        painter.Switches.Begin(pass == Pass.Grass ? Manner.Flat : Manner.Solid);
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
        painter.DrawCut(batches, instances, shaders.Cut, Manner.Cut);
    }

    /// <summary>
    /// The far side of a thing, pushed a little to all sides, looks out behind it like a line. Things that are lit up together have one line
    /// around all of them: where any of them is, the picture's opacity is 0 for a moment, and no line is drawn.
    /// </summary>
    private void DrawOutlines()
    {
        if (_list.Outlines.Count == 0) return;
        _graphics.Switches.Begin(Manner.Outlined);
        _gl.ClearColor(0, 0, 0, 1);
        _gl.Clear(ClearBufferMask.ColorBufferBit);
        foreach (var batch in _list.Outlines) _painter.Draw(batch with { First = batch.First + 1 }, ShaderOfLine(batch));
        _graphics.Switches.Begin(Manner.Outline);
        foreach (var batch in _list.Outlines) _painter.Draw(batch, ShaderOfLine(batch), OutlineSides);
        _graphics.Switches.Begin(Manner.Outlined);
        _gl.Clear(ClearBufferMask.ColorBufferBit);
    }

    private Shader ShaderOfLine(in Batch batch) => batch.Kind == ViewKind.Still ? _shaders.Outline : _shaders.FigureOutline;

    /// <summary>
    /// First only how near they are, then their colour: so each shows its front, and never its own inside. A roof that makes room comes last, since who
    /// stands below it is seen through it.
    /// </summary>
    private void DrawGlassy()
    {
        _graphics.Switches.Begin(Manner.GlassFront);
        foreach (var batch in _list.Fronts) _painter.Draw(batch, _shaders.Front.Of(batch.Kind), batch.Count);
        _graphics.Switches.Begin(Manner.Glass);
        foreach (var batch in _list.Glassy) _painter.Draw(batch, _shaders.Glass.Of(batch.Kind), batch.Count);
        if (_list.Veils.Count == 0) return;
        _graphics.Switches.Begin(Manner.GlassFront);
        foreach (var batch in _list.Veils) _painter.Draw(batch, _shaders.VeilFront, batch.Count);
        _graphics.Switches.Begin(Manner.Glass);
        foreach (var batch in _list.Veils) _painter.Draw(batch, _shaders.Veil, batch.Count);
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
        Cover(_shaders.Shades, Manner.Sheet);
        _graphics.Slate?.Soil();
    }

    /// <summary>On all that is exposure. What lights up by itself is left to its own shaders.</summary>
    private void DrawLight(UnlitTarget unlit, uint target, Vector2 size)
    {
        Target(unlit.Lit, size);
        unlit.Bind();
        Cover(_shaders.Light, Manner.Sheet);
        Target(target, size);
        foreach (var kind in Kinds) _painter.DrawAll(_list.Flashing, _list.Instances, kind, _shaders.Whole.Of(kind));
    }

    private void Cover(in Shader shader, in Manner manner)
    {
        _graphics.Cover(shader.Id, manner);
        _painter.DrawCalls++;
    }
}
