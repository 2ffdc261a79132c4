/*
 * Boils a shape and its world matrix down to a centre, half sizes and a yaw, so that overlap,
 * distance and ray tests work on a flat footprint plus a height span; tilt is dropped. Boxes are
 * tested in their own axes, entered through ToOwn and left through ToWorld, while round footprints
 * need only a radius. Except for spheres, a ray is first cut to the height span, then handed to
 * the box or cylinder test, which narrows the same share and normal further.
 */
using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>A shape as it stands in the world: a footprint seen from above, and a height.</summary>
internal record struct Form
{
    public ShapeKind Kind;
    public Vector3 Center;
    public Vector2 Half; // of the footprint; a round one has its radius in both
    public float HalfHeight;
    /// <summary>
    /// Sine and cosine of one angle, so their squares must sum to 1; only then do ToOwn and ToWorld
    /// undo each other.
    /// </summary>
    public float Sin, Cos; // of the yaw

    public readonly Vector2 Middle => Flat(Center);

    public readonly float Bottom => Center.Y - HalfHeight;

    public readonly float Top => Center.Y + HalfHeight;

    private readonly bool IsRound => Kind != ShapeKind.Box;

    /// <summary>Half of the upright rectangle around the footprint.</summary>
    public readonly Vector2 Reach => IsRound ? Half
        : new(MathF.Abs(Cos) * Half.X + MathF.Abs(Sin) * Half.Y, MathF.Abs(Sin) * Half.X + MathF.Abs(Cos) * Half.Y);

    public static Form Of(in Shape shape, in Matrix4x4 place)
    {
        // Vector3.Transform multiplies row vectors, so the rows are the images of the unit axes
        // and their lengths are the scales.
        var right = new Vector3(place.M11, place.M12, place.M13);
        var up = new Vector3(place.M21, place.M22, place.M23);
        var forward = new Vector3(place.M31, place.M32, place.M33);
        var scale = new Vector3(right.Length(), up.Length(), forward.Length());
        // Seen from above, a forward that points straight up or down leaves no length to divide
        // by, and the yaw falls back to 0.
        var flat = Flat(forward);
        var length = flat.Length();
        var form = new Form
        {
            Kind = shape.Kind,
            Center = Vector3.Transform(shape.Center, place),
            Half = new Vector2(shape.Size.X * scale.X, shape.Size.Z * scale.Z) / 2,
            HalfHeight = shape.Size.Y * scale.Y / 2,
            Sin = length > 1e-6f ? flat.X / length : 0,
            Cos = length > 1e-6f ? flat.Y / length : 1,
        };
        // A circle cannot take unequal halves, so the larger wins: 1 and 3 give radius 3. A sphere
        // then takes it as half height too, whatever Size.Y says.
        if (form.IsRound) form.Half = new(MathF.Max(form.Half.X, form.Half.Y));
        if (shape.Kind == ShapeKind.Sphere) form.HalfHeight = form.Half.X;
        return form;
    }

    public static Form Sphere(Vector3 center, float radius) =>
        new() { Kind = ShapeKind.Sphere, Center = center, Half = new(radius), HalfHeight = radius, Cos = 1 };

    public static Form Box(Vector3 center, Vector3 size, float yaw)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(yaw));
        return new() { Kind = ShapeKind.Box, Center = center, Half = Flat(size) / 2, HalfHeight = size.Y / 2, Sin = sin, Cos = cos };
    }

    /// <summary>
    /// Touching does not count. Sphere tests measure in 3D and so come before the height check,
    /// after which only footprints are left to compare. Two boxes need IsApart from both sides, as
    /// each call tries only its own box's axes.
    /// </summary>
    public readonly bool Overlaps(in Form other)
    {
        if (Kind == ShapeKind.Sphere) return other.IsNearer(Center, Half.X);
        if (other.Kind == ShapeKind.Sphere) return IsNearer(other.Center, other.Half.X);
        if (MathF.Abs(Center.Y - other.Center.Y) >= HalfHeight + other.HalfHeight) return false;
        if (IsRound) return other.Away(Middle).LengthSquared() < Half.X * Half.X;
        if (other.IsRound) return Away(other.Middle).LengthSquared() < other.Half.X * other.Half.X;
        return !IsApart(other) && !other.IsApart(this);
    }

    /// <summary>Whether a point is nearer to the form than that, in all three directions.</summary>
    public readonly bool IsNearer(Vector3 point, float distance)
    {
        if (Kind == ShapeKind.Sphere) return Vector3.DistanceSquared(Center, point) < (Half.X + distance) * (Half.X + distance);
        // Height beyond top or bottom, 0 in between. It stands at right angles to the footprint
        // gap, so gaps of 3 and 4 make a distance of 5.
        var above = MathF.Max(0, MathF.Abs(point.Y - Center.Y) - HalfHeight);
        return Away(Flat(point)).LengthSquared() + above * above < distance * distance;
    }

    /// <summary>The way from the nearest point of the footprint to a spot; none for a spot inside.</summary>
    public readonly Vector2 Away(Vector2 spot)
    {
        var away = spot - Middle;
        if (IsRound)
        {
            var distance = away.Length();
            // Takes the radius off the vector's length: at distance 5 with radius 2 the factor is
            // 0.6, which leaves 3.
            return distance <= Half.X ? default : away * (1 - Half.X / distance);
        }
        var own = ToOwn(away);
        return ToWorld(own - Vector2.Clamp(own, -Half, Half));
    }

    /// <summary>The shortest way by which a spot that lies inside the footprint gets out.</summary>
    public readonly Vector2 WayOut(Vector2 spot)
    {
        var away = spot - Middle;
        if (IsRound)
        {
            var distance = away.Length();
            // At the centre every direction is equally short and the division would fail, so +X is
            // taken.
            return distance < 1e-5f ? new(Half.X, 0) : away * (Half.X / distance - 1);
        }
        var own = ToOwn(away);
        // What is left to the nearer face on each axis; the smaller wins. Half (2, 1) and own
        // (1.5, 0.2) leave 0.5 and 0.8, so the way out is 0.5 along X.
        var (x, z) = (Half.X - MathF.Abs(own.X), Half.Y - MathF.Abs(own.Y));
        return ToWorld(x < z ? new(own.X < 0 ? -x : x, 0) : new(0, own.Y < 0 ? -z : z));
    }

    /// <summary>Where a ray from outside enters, as a share of its length.</summary>
    public readonly bool Meets(Vector3 from, Vector3 way, out float share, out Vector3 normal)
    {
        // Both outputs count only when the result is true, since a failed test may have written to
        // them. For boxes and cylinders, a normal still at default means that no face was entered,
        // as when the ray starts inside.
        share = 0;
        normal = default;
        var start = from - Center;
        if (Kind == ShapeKind.Sphere) return MeetsRound(start, way, Vector3.Dot(start, way), way.LengthSquared(), start.LengthSquared(), ref share, ref normal);
        var end = 1f;
        if (!Cut(start.Y, way.Y, HalfHeight, Vector3.UnitY, ref share, ref end, ref normal)) return false;
        return IsRound ? MeetsCylinder(start, way, end, ref share, ref normal) : MeetsBox(start, way, end, ref share, ref normal);
    }

    private readonly bool MeetsBox(Vector3 start, Vector3 way, float end, ref float share, ref Vector3 normal)
    {
        var (a, b) = (ToOwn(Flat(start)), ToOwn(Flat(way)));
        var right = ToWorld(Vector2.UnitX);
        var forward = ToWorld(Vector2.UnitY);
        return Cut(a.X, b.X, Half.X, new(right.X, 0, right.Y), ref share, ref end, ref normal)
            && Cut(a.Y, b.Y, Half.Y, new(forward.X, 0, forward.Y), ref share, ref end, ref normal)
            && normal != default;
    }

    /// <summary>The ray lies between its top and its bottom from <paramref name="share"/> to <paramref name="end"/>.</summary>
    private readonly bool MeetsCylinder(Vector3 start, Vector3 way, float end, ref float share, ref Vector3 normal)
    {
        var (a, b) = (ToOwn(Flat(start)), ToOwn(Flat(way)));
        var isInside = a.LengthSquared() < Half.X * Half.X;
        // A vertical ray cannot cross the wall, so it hits only through the top or bottom.
        if (b.LengthSquared() < 1e-12f) return isInside && normal != default;

        var side = 0f;
        var sideNormal = Vector3.Zero;
        var levelStart = start with { Y = 0 };
        var levelWay = way with { Y = 0 };
        if (!isInside && !MeetsRound(levelStart, levelWay, Vector2.Dot(a, b), b.LengthSquared(), a.LengthSquared(), ref side, ref sideNormal)) return false;
        // The later entry counts. If the wall came first, the ray must still be within the circle
        // when it reaches the height span.
        if (side > share) (share, normal) = (side, sideNormal);
        else if ((a + b * share).LengthSquared() > Half.X * Half.X) return false;
        return share <= end && normal != default;
    }

    private readonly bool MeetsRound(Vector3 start, Vector3 way, float along, float length, float distance, ref float share, ref Vector3 normal)
    {
        // Discriminant of length * t² + 2 * along * t + distance - radius² = 0, where length and
        // distance are squared. Start z -5, way z 10 and radius 1 give 100, and the share is (50 -
        // 10) / 100 = 0.4.
        var root = along * along - length * (distance - Half.X * Half.X);
        // Refuses a miss, a ray that leads away and a start inside. A ray without length has along
        // 0, so it ends here before the division.
        if (root < 0 || along >= 0 || distance < Half.X * Half.X) return false;
        share = (-along - MathF.Sqrt(root)) / length;
        normal = (start + way * share) / Half.X;
        return share <= 1;
    }

    /// <summary>Narrows a stretch of a ray to what lies between two opposite faces. False when nothing is left.</summary>
    private static bool Cut(float start, float way, float half, Vector3 axis, ref float from, ref float to, ref Vector3 normal)
    {
        if (MathF.Abs(way) < 1e-9f) return MathF.Abs(start) < half;
        var enter = (-half - start) / way;
        var leave = (half - start) / way;
        if (enter > leave) (enter, leave) = (leave, enter);
        // An entry behind the start leaves the normal alone. Start 5, way -10 and half 1 enter at
        // 0.4 and leave at 0.6, with the normal along +axis.
        if (enter >= from && enter >= 0)
        {
            from = enter;
            normal = way > 0 ? -axis : axis;
        }
        to = MathF.Min(to, leave);
        return from <= to;
    }

    /// <summary>Whether one of its own two axes separates the boxes.</summary>
    private readonly bool IsApart(in Form other)
    {
        var way = ToOwn(other.Middle - Middle);
        // Cosine and sine of the angle between the boxes project the other's halves onto these
        // axes. With halves of 1 and a turn of 45°, the boxes are apart from about 2.41 on.
        var (cos, sin) = (MathF.Abs(Cos * other.Cos + Sin * other.Sin), MathF.Abs(Sin * other.Cos - Cos * other.Sin));
        return MathF.Abs(way.X) >= Half.X + cos * other.Half.X + sin * other.Half.Y
            || MathF.Abs(way.Y) >= Half.Y + sin * other.Half.X + cos * other.Half.Y;
    }

    /// <summary>
    /// Turns by the yaw backwards: with Sin 1 and Cos 0, world (1, 0) becomes own (0, 1).
    /// </summary>
    private readonly Vector2 ToOwn(Vector2 way) => new(way.X * Cos - way.Y * Sin, way.X * Sin + way.Y * Cos);

    private readonly Vector2 ToWorld(Vector2 way) => new(way.X * Cos + way.Y * Sin, way.Y * Cos - way.X * Sin);
}
