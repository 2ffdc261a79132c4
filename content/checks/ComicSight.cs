/*
 * Builds each comic of one scene shot by shot, in a studio of its own, and reports what cannot be
 * made out in the picture. Look fills a set, steps the studio and only then makes a ComicSight,
 * which keeps the camera matrix and the views of that moment. LookAt samples vertices of each
 * shown object, counts those that fall in the picture, then those with another mesh between them
 * and the lens. When either share is too bad, it adds a fault.
 */
using Content.Films;

namespace Content.Checks;

/// <summary>Whether each picture of a comic shows what it is about: all of that is there, in the picture, and behind nothing.</summary>
internal sealed class ComicSight
{
    private const float Step = 1 / 30f, Aspect = 4f / 3;
    private const int Samples = 40; // of each shape
    private const float LeastInside = 0.6f, LeastSeen = 0.45f; // of what is shown, and of what of it lies in the picture
    private const float LeastInCrowd = 0.35f; // one knows everybody by his head
    private const int Crowd = 8;
    private const float Clear = 4; // metres: what sparkles nearer to the lens fades, or drifting petals would cover the picture
    private const float CaptionHeight = 0.07f, Edge = 0.01f; // of the picture

    private readonly Faults _faults;
    private readonly string _where;
    private readonly ComicShot _shot;
    private readonly Matrix4x4 _lens;
    private readonly View[] _all;

    private ComicSight(World studio, ComicShot shot, string where, Faults faults)
    {
        (_shot, _where, _faults) = (shot, where, faults);
        _lens = Matrix4x4.CreateLookAtLeftHanded(shot.From, shot.At, Vector3.UnitY)
            * Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(float.DegreesToRadians(shot.Angle), Aspect, 0.1f, 200);
        // Gathered once, after the shot is filled, so a sight holds for its own shot only.
        _all = [.. studio.All<View>().Where(static view => view is { Mesh: not null, IsWorking: true })];
    }

    /// <summary>Looks at those that are taken in the country of the scene in play.</summary>
    public static void Look(World game, string scene, Faults faults)
    {
        foreach (var comic in ComicPlan.All.Where(comic => comic.Country.Equals(scene, StringComparison.OrdinalIgnoreCase)))
        {
            using var studio = Filming.StudioOf(game);
            var stage = Filming.StageOf(game, comic, studio);
            foreach (var (i, shot) in comic.Shots(game.Container, stage).Index())
            {
                var set = studio.Lasting.AddChild("Set");
                shot.Fill(set);
                studio.Step(Step);
                var shown = set.Children.Where(static one => one.All<View>().Count > 0).Concat(shot.Shows.SelectMany(stage.Standing)).ToArray();
                var sight = new ComicSight(studio, shot, $"{comic.Name}Comic, \"{comic.Captions[i]}\"", faults);
                if (shown.Length == 0) faults.Add(sight._where, "shows nothing that is named");
                foreach (var piece in shot.Shows.Where(piece => !stage.Standing(piece).Any())) faults.Add(sight._where, $"there is no {piece} then");
                foreach (var effect in set.All<ParticleEmitter>().Where(effect => Vector3.Distance(effect.Object.Position, shot.From) < Clear))
                    faults.Add(sight._where, $"the {effect.Object.Name} is too near to be seen");
                foreach (var one in shown) sight.LookAt(one, shown.Length < Crowd ? LeastSeen : LeastInCrowd);
                // The studio serves all shots of the comic, so this set must go before the next is
                // filled, or it would stand in that picture too.
                set.Destroy();
            }
        }
    }

    private void LookAt(SceneObject one, float least)
    {
        var own = one.All<View>().Where(static view => view.Mesh != null).ToHashSet();
        Vector3[] points = [.. own.SelectMany(PointsOf)];
        Vector3[] inside = [.. points.Where(IsInPicture)];
        // At most one view is taken for each point, so the length of hiding counts hidden points.
        // Of 40 inside with 25 hidden, 15 are seen: too few alone, where 18 are needed, but enough
        // in a crowd, where 14 are.
        var hiding = inside.Select(point => _all.FirstOrDefault(view => !own.Contains(view) && Hides(view, point))).OfType<View>().ToArray();
        // Without points neither test holds, so nothing is divided by zero.
        if (inside.Length < points.Length * LeastInside)
            _faults.Add(_where, $"only {100 * inside.Length / points.Length} % of the {one.Name} is in the picture");
        else if (inside.Length - hiding.Length < inside.Length * least)
            _faults.Add(_where, $"{100 * hiding.Length / inside.Length} % of the {one.Name} is hidden, most of it by the {PlayersView.Worst(hiding)}");
    }

    private static IEnumerable<Vector3> PointsOf(View view)
    {
        var vertices = view.Mesh!.Vertices;
        // Rounds down, so a mesh with enough vertices gives at least Samples points: 79 vertices
        // give 79, 80 give 40.
        var stride = Math.Max(1, vertices.Length / Samples);
        for (var i = 0; i < vertices.Length; i += stride) yield return view.Object.ToWorld(vertices[i].Position);
    }

    private bool IsInPicture(Vector3 point)
    {
        var seen = Vector4.Transform(new Vector4(point, 1), _lens);
        var (x, y) = (seen.X / seen.W / 2 + 0.5f, seen.Y / seen.W / 2 + 0.5f);
        // Behind the lens W is negative, and dividing by it could mirror the point into the
        // picture. Y counts from the bottom, where the caption is kept free.
        return seen.W > 0 && x is > Edge and < 1 - Edge && y is > CaptionHeight and < 1 - Edge;
    }

    /// <summary>What is just before a point of a surface is that surface.</summary>
    private bool Hides(View view, Vector3 point)
    {
        const float Skin = 0.03f; // metres
        var before = point + Vector3.Normalize(_shot.From - point) * Skin;
        var (from, to) = (view.Object.ToLocal(_shot.From), view.Object.ToLocal(before));
        // The spot on the line nearest to the mesh's origin, in its own space. If even that is not
        // within Reach, Meets is not asked.
        var nearest = Vector3.Lerp(from, to, Math.Clamp(Vector3.Dot(-from, to - from) / (to - from).LengthSquared(), 0, 1));
        return nearest.Length() < view.Mesh!.Reach && view.Mesh.Meets(from, to);
    }
}
