using System.Numerics;

namespace Engine;

/// <summary>
/// Whoever stands between the camera on its object and the <see cref="Silhouette"/> that it follows turns to glass, with all that he
/// wears, holds and rides, for as long as neither breast nor face can be seen past him, or hardly anything of a rider and his horse. So does
/// whoever stays before what that one clears, pays for or serves, or before what the arrow points at, unless he has a part in it. Whoever
/// stands before what the camera has come close to, if that is <see cref="InSight"/>, is not seen at all. Where it has come nearer for a
/// detail, nobody is who passes between them: so near to the eye he would fill the picture.
/// </summary>
public sealed class SeePast : Component, ILateStep
{
    private const float Glance = 0.1f; // seconds between two looks
    private const float Passing = 0.3f; // seconds: who is in the way no longer than that stays whole, and who is out of it so briefly stays glassy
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
            veil.Due = Math.Clamp(veil.Due + (_hiding.Contains(veil.Figure) ? seconds : -seconds) / Passing, 0, 1);
            var isInWay = veil.Due >= 1 || veil.Due > 0 && veil.Opacity < 1;
            var wanted = _before.Contains(veil.Figure) ? 0 : isInWay ? Opacity : 1;
            veil.Set(veil.Opacity + Math.Clamp(wanted - veil.Opacity, -Speed * seconds, Speed * seconds));
            if (wanted >= 1 && veil.Due <= 0 && veil.Opacity >= 1) Lift(veil);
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
        if (seen == null || !IsHidden(seen)) _hiding.Clear();
        if (seen != null && camera is { Moment: null }) FindWhoHidesWork(seen);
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

    private void FindWhoHidesWork(Silhouette seen)
    {
        var here = seen.Object.Position;
        if (Object.Find<SeeThrough>()?.Work is { } work) FindWhoHides(work.Middle, work.HalfWidth, seen, isAtIt: true);
        foreach (var goal in World.Views.InSight)
        {
            var isAtIt = goal.IsAt(here);
            if (isAtIt ? goal.From != null && !IsTaken(goal) : !goal.IsSought || !goal.IsNear(here)) continue;
            var isMark = isAtIt && goal.From == null; // a horse over its lower edge hides the middle
            FindWhoHides(isMark ? goal.Object.Position : goal.Middle, goal.HalfWidth, seen, isAtIt);
        }
    }

    private void FindWhoHides(Vector3 middle, float halfWidth, Silhouette seen, bool isAtIt)
    {
        foreach (var view in _figures)
        {
            if (!Cover.Crosses(view, Object.Position, middle, halfWidth) || FindOther(view, seen) is not { } figure) continue;
            if (isAtIt ? !IsServed(figure, seen.Object.Position) : !HasPartIn(middle, figure)) Note(figure);
        }
    }

    /// <summary>Somebody is there to be served, and does not only ride away from there.</summary>
    private bool IsTaken(InSight place)
    {
        foreach (var view in _figures)
            if (IsThere(FigureOf(view.Object), place)) return true;
        return false;
    }

    private static bool IsThere(SceneObject figure, InSight place) => Vector3.Distance(figure.Position, place.Object.Position) < place.HalfWidth;

    /// <summary>With whoever has got off and stands beside it. Who swings or pumps serves nobody, though a guest may wait right there.</summary>
    private bool IsServed(SceneObject figure, Vector3 by)
    {
        if (Object.Find<SeeThrough>()?.Work != null) return false;
        foreach (var place in World.Views.InSight)
            if (place.From != null && place.IsAt(by) && (IsThere(figure, place) || figure.Find<Bulk>() == null && HasPartIn(place.Middle, figure))) return true;
        return false;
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

    /// <summary>Neither his breast nor his face is seen, or hardly anything of him and his horse. Notes who hides that.</summary>
    private bool IsHidden(Silhouette seen)
    {
        var hidden = 0;
        foreach (var part in seen.Parts)
            if (Hides(seen, part)) hidden++;
        return hidden > seen.Parts.Length / 2 || Hides(seen, seen.Parts[0]) && Hides(seen, Vector3.Lerp(seen.Parts[0], seen.Parts[1], Mouth));
    }

    private bool Hides(Silhouette seen, Vector3 part)
    {
        var at = seen.Figure.ToWorld(part);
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
        veil.Due = 0;
        _veils.Remove(veil);
        _spare.Add(veil);
    }
}
