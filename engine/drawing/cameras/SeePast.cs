using System.Numerics;

namespace Engine;

/// <summary>
/// Whoever stands between the camera on its object and the <see cref="Silhouette"/> that it follows turns to glass, with all that he
/// wears, holds and rides, for as long as neither breast nor face can be seen past him; and so does whoever stands before what the arrow
/// points at, unless he has a part in it. Whoever stands before what the camera has come close to, if that is <see cref="InSight"/>, is not
/// seen at all. Where it has come nearer for a detail, nobody is who passes between them: so near to the eye he would fill the picture.
/// </summary>
public sealed class SeePast : Component, ILateStep
{
    private const float Glance = 0.1f; // seconds between two looks
    private const float Mouth = 0.55f; // of the way from his breast up to his brow
    private const float HalfOfFace = 0.1f; // metres to each side of its middle
    private const float Before = 1.8f, Room = 2.8f; // metres from a detail, since who is nearer has a part in it, and from the line of sight to that

    private readonly List<View> _figures = []; // all people and animals
    private readonly List<SceneObject> _hiding = [], _before = []; // the followed one or his goal, and what the camera has come close to
    private readonly List<Veil> _veils = [], _spare = [];
    private float _sinceLook;

    /// <summary>How much is left of whoever hides the followed one. One still sees who it is.</summary>
    public float Opacity { get; init; } = 0.5f;

    /// <summary>How much of them fades in a second.</summary>
    public float Speed { get; init; } = 4;

    void ILateStep.LateStep(float seconds)
    {
        _sinceLook += seconds;
        if (_sinceLook >= Glance) Look();
        for (var i = _veils.Count - 1; i >= 0; i--)
        {
            var veil = _veils[i];
            var wanted = _before.Contains(veil.Figure) ? 0 : _hiding.Contains(veil.Figure) ? Opacity : 1;
            veil.Set(veil.Opacity + Math.Clamp(wanted - veil.Opacity, -Speed * seconds, Speed * seconds));
            if (wanted >= 1 && veil.Opacity >= 1) Lift(veil);
        }
    }

    protected override void OnDisabled()
    {
        _figures.Clear();
        _hiding.Clear();
        _before.Clear();
        while (_veils.Count > 0) Lift(_veils[^1]);
    }

    private void Look()
    {
        _sinceLook = 0;
        _hiding.Clear();
        _before.Clear();
        _figures.Clear();
        foreach (var group in World.Views.Groups)
            if (group.Kind != ViewKind.Still) _figures.AddRange(group.Views);
        var brain = Object.Find<CameraBrain>();
        var camera = brain?.Live;
        var seen = camera?.Follow is { } followed && followed.IsAlive() ? followed.FindAbove<Silhouette>() : null;
        if (seen == null || !Hides(seen, 0) || !Hides(seen, Mouth)) _hiding.Clear();
        if (seen != null && camera is { Moment: null }) FindWhoHidesGoal(seen);
        if (seen == null && brain is { ActiveBlend: null } && camera?.Follow is { } subject && subject.IsAlive() && subject.Find<InSight>() is { } shown)
            FindWhoStandsBefore(shown);
        if (camera?.Moment is { Stage: > 0 } moment) FindWhoIsOnStage(moment, camera.Position);
        if (camera?.Detail is { } detail)
        {
            KeepWhole(detail);
            FindWhoPasses(detail, seen);
        }
        foreach (var veil in _veils) veil.Gather();
        foreach (var figure in _hiding) Cast(figure);
        foreach (var figure in _before) Cast(figure);
    }

    /// <summary>What the camera has come nearer for is seen, whoever stands behind it.</summary>
    private void KeepWhole(Vector3 detail)
    {
        for (var i = _hiding.Count - 1; i >= 0; i--)
            if (HasPartIn(detail, _hiding[i])) _hiding.RemoveAt(i);
    }

    private static bool HasPartIn(Vector3 detail, SceneObject figure) => Vector3.Distance(figure.Position with { Y = detail.Y }, detail) < Before;

    private void FindWhoHidesGoal(Silhouette seen)
    {
        foreach (var goal in World.Views.InSight)
        {
            if (!goal.IsSought || !goal.IsNear(seen.Object.Position)) continue;
            var (middle, halfWidth) = (goal.Middle, goal.HalfWidth);
            foreach (var view in _figures)
                if (Cover.Crosses(view, Object.Position, middle, halfWidth) && FindOther(view, seen) is { } figure && !HasPartIn(middle, figure)) Note(figure);
        }
    }

    private void FindWhoStandsBefore(InSight shown)
    {
        foreach (var view in _figures)
            if (!shown.IsOwn(view.Object) && shown.IsBehind(view, Object.Position) && FigureOf(view.Object) is var figure && !_before.Contains(figure))
                _before.Add(figure);
    }

    /// <summary>The camera may still be on its way: they are gone before it is there.</summary>
    private void FindWhoIsOnStage(InSight moment, Vector3 eye)
    {
        var way = (eye - moment.Middle) with { Y = 0 };
        foreach (var view in _figures)
        {
            if (moment.IsOwn(view.Object)) continue;
            var figure = FigureOf(view.Object);
            if (_before.Contains(figure) || figure.FindBelow<Animator>() == null) continue;
            var away = (figure.Position - moment.Middle) with { Y = 0 };
            if (Vector3.Distance(away, way * Segments.Share(Vector3.Zero, way, away)) < moment.Stage) _before.Add(figure);
        }
    }

    /// <summary>But not the followed one, who may walk on from there before the camera does.</summary>
    private void FindWhoPasses(Vector3 detail, Silhouette? followed)
    {
        foreach (var view in _figures)
        {
            if (!Passes(view.Object, detail)) continue;
            var figure = FigureOf(view.Object);
            if (figure.FindBelow<Animator>() != null && !_before.Contains(figure) && !Cover.IsPartOf(figure, followed?.Object)) _before.Add(figure);
        }
    }

    private bool Passes(SceneObject one, Vector3 detail)
    {
        var way = (Object.Position - detail) with { Y = 0 };
        var away = (one.Position - detail) with { Y = 0 };
        var nearest = way * Segments.Share(Vector3.Zero, way, away);
        return nearest.Length() > Before && Vector3.Distance(away, nearest) < Room;
    }

    /// <summary>Whether anybody stands before what is so far up. Notes who.</summary>
    private bool Hides(Silhouette seen, float up)
    {
        var at = seen.Figure.ToWorld(Vector3.Lerp(seen.Parts[0], seen.Parts[1], up));
        var isHidden = false;
        foreach (var view in _figures)
        {
            if (!Cover.Hides(view, Object.Position, at, HalfOfFace) || FindOther(view, seen) is not { } figure) continue;
            isHidden = true;
            Note(figure);
        }
        return isHidden;
    }

    private void Note(SceneObject hiding)
    {
        if (!_hiding.Contains(hiding)) _hiding.Add(hiding);
    }

    /// <summary>Who that belongs to, unless it is the followed one or his horse: who gets on one would turn to glass with it.</summary>
    private static SceneObject? FindOther(View view, Silhouette seen) =>
        !Cover.IsPartOf(seen.Object, view.Object) && FigureOf(view.Object) is var figure && !Cover.IsPartOf(figure, seen.Object) ? figure : null;

    /// <summary>A rider belongs to the horse that he sits on, and to who walks what he carries, which does not follow his bones.</summary>
    private static SceneObject FigureOf(SceneObject part)
    {
        var figure = part;
        for (var one = part; one != null; one = one.Parent)
            if (one.Find<Animator>() != null || one.Find<IMover>() != null || one.Find<CharacterBody>() != null) figure = one;
        return figure;
    }

    private void Cast(SceneObject figure)
    {
        foreach (var one in _veils)
            if (one.Figure == figure) return;
        var veil = _spare.Count > 0 ? _spare[^1] : new();
        _spare.Remove(veil);
        _veils.Add(veil);
        veil.Figure = figure;
        veil.Gather();
    }

    private void Lift(Veil veil)
    {
        veil.Set(1);
        _veils.Remove(veil);
        _spare.Add(veil);
    }
}
