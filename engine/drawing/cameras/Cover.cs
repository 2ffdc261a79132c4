using System.Numerics;

namespace Engine;

/// <summary>Whether tall things that stand on the ground hide somebody from an eye.</summary>
internal static class Cover
{
    public const float Tall = 1.5f; // metres: what is lower hides nobody
    public const float Faint = 0.5f; // one sees through what is fainter
    private const float House = 4; // metres from its middle to its corners: crowns are smaller
    private const float Brow = 0.8f, Beside = 0.3f; // of who is looked for: above the breast, and to each side
    private const float Extent = 2; // so far the parts of a figure lie from its first one, at most
    private const float Post = 0.12f; // metres: nothing thinner matters
    private const float ArmsLength = 0.9f; // what is nearer to the eye fills the picture
    private const float TooNear = 0.42f; // of the distance to what is looked at: it would look more than twice as large
    private const float StillNear = 0.55f; // for what goes sooner
    private const float PictureWidth = 9, PictureDepth = 6, Glimpse = 1.5f; // metres on the ground to each side of that, before it, and between two looks
    private const float HalfHorse = 1.3f; // metres
    private const float StageWidth = 3, StageDepth = 3, Apart = 1.8f; // metres to each side of a detail, before it, and from it to what is only in the way

    /// <summary>The first of them that hides somebody's breast or brow.</summary>
    public static View? Find(Views views, Vector3 eye, Vector3 breast) => Find(views, eye, [breast, breast + Vector3.UnitY * Brow], isHouse: false);

    /// <summary>The house before a spot, which is not in it.</summary>
    public static View? FindHouse(Views views, Vector3 eye, Vector3 spot) => Find(views, eye, [spot], isHouse: true);

    /// <summary>Whether anything tall, be it a mast, comes before somebody's breast or brow.</summary>
    public static bool Crosses(Views views, Vector3 eye, Vector3 breast, float halfWidth)
    {
        var side = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, breast - eye));
        foreach (var group in views.Groups)
        {
            if (group.Kind != ViewKind.Still || group.Mesh.High.Y < Tall) continue;
            foreach (var view in group.Views)
            {
                if (!view.ShadesGround || !IsNearSight(view, eye, breast)) continue;
                for (var aside = -halfWidth; aside <= halfWidth; aside += Post)
                    if (Meets(view, eye, breast + side * aside) || Meets(view, eye, breast + side * aside + Vector3.UnitY * Brow)) return true;
            }
        }
        return false;
    }

    /// <summary>Whether it covers one of these parts of a figure with what is so far beside that. A pole or a rope does not.</summary>
    public static bool Hides(View view, Vector3 eye, ReadOnlySpan<Vector3> parts, float beside)
    {
        if (view.Mesh is not { } mesh || !IsNearSight(view, eye, parts[0]) || mesh.High.Y * view.Size < Tall) return false;
        var from = view.Object.ToLocal(eye);
        foreach (var part in parts)
            if (Covers(view, from, view.Object.ToLocal(part), beside / view.Size)) return true;
        return false;
    }

    /// <summary>Whether it covers most of somebody on his feet, from his breast up to his brow.</summary>
    public static bool Hides(View view, Vector3 eye, Vector3 breast, Vector3 brow, float beside)
    {
        var mouth = Vector3.Lerp(breast, brow, 0.5f);
        return Hides(view, eye, [mouth], beside) ? Hides(view, eye, [breast, brow], beside)
            : Hides(view, eye, [breast], beside) && Hides(view, eye, [brow], beside);
    }

    /// <summary>Whether it covers this one part, however low it is itself. A figure counts as it was modelled, whatever it does.</summary>
    public static bool Hides(View view, Vector3 eye, Vector3 part, float beside) =>
        view.Mesh != null && IsNearSight(view, eye, part) && Covers(view, view.Object.ToLocal(eye), view.Object.ToLocal(part), beside / view.Size);

    /// <summary>Whether it stands before one point, however thin it is.</summary>
    /// <param name="canGo">Only that of it counts which can go.</param>
    public static bool Meets(View view, Vector3 eye, Vector3 point, bool canGo = false)
    {
        if (view.Mesh is not { } mesh || !IsNearSight(view, eye, point, room: 0)) return false;
        Vector3 from = view.Object.ToLocal(eye), to = view.Object.ToLocal(point);
        return canGo ? Bars(view, from, to) : mesh.Meets(from, to);
    }

    /// <summary>Whether a pole comes before any of these parts, however thin it is.</summary>
    public static bool IsPoleBefore(View pole, Vector3 eye, ReadOnlySpan<Vector3> parts)
    {
        foreach (var part in parts)
        {
            Vector3 way = eye - part, away = pole.Object.Position - part;
            var share = Segments.Share(Vector3.Zero, way with { Y = 0 }, away with { Y = 0 });
            var nearest = way * share;
            var isHigher = away.Y + pole.Mesh!.High.Y * pole.Size > nearest.Y;
            if (share > 0 && isHigher && Vector3.Distance(nearest with { Y = 0 }, away with { Y = 0 }) < Beside) return true;
        }
        return false;
    }

    /// <summary>What the camera looks at does not hide itself, however thick it is.</summary>
    public static bool IsPartOf(SceneObject followed, SceneObject? one) => one?.IsPartOf(followed) == true;

    /// <summary>Whether something that turns there comes before one of these parts.</summary>
    public static bool Hides(Sweep sweep, Vector3 eye, ReadOnlySpan<Vector3> parts)
    {
        var from = sweep.Object.ToLocal(eye);
        foreach (var part in parts)
        {
            var to = sweep.Object.ToLocal(part);
            var nearest = Vector3.Lerp(from, to, Segments.Share(from, to, sweep.Middle));
            if (Vector3.Distance(nearest, sweep.Middle) < sweep.Radius) return true;
        }
        return false;
    }

    /// <summary>Whether anything that stands well before a detail, be it a lamp, comes before the one that it is about, from head to tail.</summary>
    public static bool CrossesDetail(View view, Vector3 eye, Vector3 detail) =>
        Vector3.Dot(view.Object.Position - detail, Vector3.Normalize((eye - detail) with { Y = 0 })) > HalfHorse && Crosses(view, eye, detail, HalfHorse);

    /// <summary>Whether any of it, be it a pole, stands before that. A hall is not before what is in it, but a horse may bend over that.</summary>
    public static bool Crosses(View view, Vector3 eye, Vector3 middle, float halfWidth)
    {
        if (view.Mesh == null || !IsNearSight(view, eye, middle, halfWidth) || view is not FigureView && IsAround(view, middle)) return false;
        var from = view.Object.ToLocal(eye);
        var side = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, middle - eye));
        for (var aside = -halfWidth; aside <= halfWidth; aside += Post)
            if (Bars(view, from, view.Object.ToLocal(middle + side * aside))) return true;
        return false;
    }

    /// <summary>Whether it stands between an eye that has come near and the ground before what it looks at. What is beside that has a part in it.</summary>
    public static bool Fills(View view, Vector3 eye, Vector3 detail, float ground)
    {
        if (view.Mesh is not { } mesh || !IsNearSight(view, eye, detail, StageWidth)) return false;
        var forth = Vector3.Normalize((eye - detail) with { Y = 0 });
        if (Vector3.Dot(view.Object.Position - detail, forth) < Apart || IsWithin(mesh, view.Object.ToLocal(detail))) return false;
        var from = view.Object.ToLocal(eye);
        var side = Vector3.Cross(Vector3.UnitY, forth);
        for (var near = 0f; near <= StageDepth; near++)
            for (var aside = -StageWidth; aside <= StageWidth; aside++)
            {
                var spot = view.Object.ToLocal((detail + forth * near + side * aside) with { Y = ground });
                if (mesh.Meets(from, spot)) return true;
            }
        return false;
    }

    /// <summary>Whether it comes into the picture so near to the eye that it dwarfs what is looked at, be it beside that.</summary>
    /// <param name="sooner">
    /// For a house that has gone, which does not come back into the picture with his next step, and for a tree of which else only shreds would be left.
    /// </param>
    public static bool Looms(View view, Vector3 eye, Vector3 target, bool sooner)
    {
        if (view.Mesh is not { } mesh || view.Foot == Foot.Pole) return false;
        var reach = Vector3.Distance(eye, target) * (sooner && mesh.Reach >= House ? StillNear : TooNear);
        if (Vector3.Distance(view.Object.Position, eye) > mesh.Reach * view.Size + reach) return false;
        var from = view.Object.ToLocal(eye);
        var forth = Vector3.Normalize((eye - target) with { Y = 0 });
        var side = Vector3.Cross(Vector3.UnitY, forth);
        for (var near = 0f; near <= PictureDepth; near += Glimpse)
            for (var aside = -PictureWidth; aside <= PictureWidth; aside += Glimpse)
            {
                var way = target + forth * near + side * aside - eye;
                var spot = view.Object.ToLocal(eye + Vector3.Normalize(way) * reach);
                if (mesh.Meets(from, spot)) return true;
            }
        return false;
    }

    /// <summary>Whether it comes into the eye's way, or nearly.</summary>
    public static bool IsInWay(View view, Vector3 eye, Vector3 next)
    {
        if (view.Mesh is not { } mesh || !IsNearSight(view, eye, next, ArmsLength)) return false;
        var side = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, next - eye)) * ArmsLength;
        return Meets(default) || Meets(side) || Meets(-side) || Meets(Vector3.UnitY * ArmsLength) || Meets(Vector3.UnitY * -ArmsLength);

        bool Meets(Vector3 aside) => mesh.Meets(view.Object.ToLocal(eye + aside), view.Object.ToLocal(next + aside));
    }

    private static View? Find(Views views, Vector3 eye, ReadOnlySpan<Vector3> parts, bool isHouse)
    {
        foreach (var group in views.Groups)
        {
            if (group.Kind != ViewKind.Still || group.Mesh.High.Y < Tall || isHouse && group.Mesh.Reach < House) continue;
            foreach (var view in group.Views)
                if (view.ShadesGround && view.Opacity > Faint && Hides(view, eye, parts, Beside) && !(isHouse && IsAround(view, parts[0]))) return view;
        }
        return null;
    }

    /// <summary>Whether it reaches to the line of sight at all. Far cheaper than asking its shape.</summary>
    private static bool IsNearSight(View view, Vector3 eye, Vector3 seen, float room = Extent)
    {
        view.Refresh();
        Vector3 way = eye - seen, away = view.Instance.Position - seen;
        var nearest = way * Segments.Share(Vector3.Zero, way, away);
        return Vector3.Distance(away, nearest) <= view.Mesh!.Reach * view.Size + room;
    }

    private static bool Covers(View view, Vector3 from, Vector3 part, float beside)
    {
        if (!view.Mesh!.PassesBox(from, part - from)) return false;
        var side = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, part - from)) * beside;
        return Bars(view, from, part)
            ? Bars(view, from, part + side) || Bars(view, from, part - side)
            : Bars(view, from, part + side) && Bars(view, from, part - side);
    }

    /// <summary>Whether anything of it that can go stands there: what would stay, such as a counter below its sign, is no reason to fade.</summary>
    private static bool Bars(View view, Vector3 from, Vector3 to)
    {
        var foot = view.FootHeight / view.Size;
        if (to.Y < foot && from.Y > foot) to = Vector3.Lerp(to, from, (foot - to.Y) / (from.Y - to.Y));
        return view.Mesh!.Meets(from, to);
    }

    /// <summary>Whether it stands around that, as a stable does around its horse. A crown does not: who stands below it is hidden.</summary>
    public static bool IsAround(View view, Vector3 spot) => view.Foot != Foot.Posts && IsWithin(view.Mesh!, view.Object.ToLocal(spot));

    private static bool IsWithin(Mesh mesh, Vector3 spot) =>
        spot.X > mesh.Low.X && spot.X < mesh.High.X && spot.Z > mesh.Low.Z && spot.Z < mesh.High.Z;
}
