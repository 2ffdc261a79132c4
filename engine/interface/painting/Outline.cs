/*
 * Describes shapes as functions that give a point's distance to the outline, and builds larger
 * shapes by wrapping the functions of smaller ones. Nothing is measured until At is called, which
 * then runs through the whole chain for that one point. Shapes made of points pass through Points,
 * perhaps Smooth, and end in Stroke or Polygon, which search their sides for the nearest. Painter
 * may measure one shape from several threads at once, so a distance function must not change what
 * it captures.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// An outline, kept as the distance to it (below zero inside). Icons live in a square from -1 to 1, y down.
/// Shapes are joined with +, cut with - and overlapped with &amp;.
/// </summary>
public sealed class Outline(Func<Vector2, float> distance)
{
    /// <summary>
    /// The shortcuts that use this answer with too little rather than too much, so a far point
    /// never seems nearer to the inside than it is allowed to: the answer stays above this limit.
    /// </summary>
    private const float Far = 0.2f; // beyond this a distance need not be exact

    public float At(Vector2 p) => distance(p);

    public static Outline operator +(Outline a, Outline b) => new(p => MathF.Min(a.At(p), b.At(p)));
    /// <summary>
    /// Outside of b its negated distance is below zero and a decides; inside of b it is above zero
    /// and pushes the point out. With a at -0.3 and b at -0.1 the result is 0.1, outside.
    /// </summary>
    public static Outline operator -(Outline a, Outline b) => new(p => a.At(p) is var d && d > Far ? d : MathF.Max(d, -b.At(p)));
    public static Outline operator &(Outline a, Outline b) => new(p => a.At(p) is var d && d > Far ? d : MathF.Max(d, b.At(p)));

    public static Outline Disc(double x, double y, double radius)
    {
        var centre = new Vector2((float)x, (float)y);
        var r = (float)radius;
        return new(p => Vector2.Distance(p, centre) - r);
    }

    public static Outline Oval(double x, double y, double radiusX, double radiusY)
    {
        var centre = new Vector2((float)x, (float)y);
        var radii = new Vector2((float)radiusX, (float)radiusY);
        return new(p =>
        {
            // Here the oval is a circle of radius 1; the last step turns the distance back into
            // real units, roughly between the axes and exactly on them. With radii 2 and 1, the
            // point 3, 0 gives 1.5 * 0.5 / 0.75 = 1. Near the centre that would divide by zero, so
            // the smaller radius answers.
            var q = (p - centre) / radii;
            var length = q.Length();
            return length < 0.01f ? -MathF.Min(radii.X, radii.Y) : length * (length - 1) / (q / radii).Length();
        });
    }

    public static Outline Box(double x, double y, double width, double height, double round)
    {
        var centre = new Vector2((float)x, (float)y);
        var half = new Vector2((float)width, (float)height) / 2;
        var r = (float)round;
        return new(p =>
        {
            // The rounding lies within the given size: the box is shrunk by r, measured, and grown
            // again. The first term below counts outside of the shrunken box, the second inside.
            var q = Vector2.Abs(p - centre) - half + new Vector2(r);
            return Vector2.Max(q, Vector2.Zero).Length() + MathF.Min(MathF.Max(q.X, q.Y), 0) - r;
        });
    }

    /// <summary>A stroke that may grow thinner toward its end.</summary>
    public static Outline Limb(double x, double y, double radius, double toX, double toY, double toRadius)
    {
        Vector2 a = new((float)x, (float)y), b = new((float)toX, (float)toY);
        return new(p =>
        {
            // The radius is blended by the same share as the place on the stroke: from 0.2 to 0.1
            // it is 0.15 halfway.
            var t = Segments.Share(a, b, p);
            return Vector2.Distance(p, a + (b - a) * t) - float.Lerp((float)radius, (float)toRadius, t);
        });
    }

    public static Outline Ring(double x, double y, double radius, double width)
    {
        var disc = Disc(x, y, radius);
        // The radius runs through the middle of the band: radius 0.5 and width 0.2 cover 0.4 to
        // 0.6.
        return new(p => MathF.Abs(disc.At(p)) - (float)width / 2);
    }

    /// <summary>A soft stroke through points given as x, y, x, y and so on.</summary>
    public static Outline Curve(double width, params double[] points) => Stroke(width, Smooth(Points(points), closed: false));

    /// <summary>A stroke with corners.</summary>
    public static Outline Line(double width, params double[] points) => Stroke(width, Points(points));

    /// <summary>The area inside a soft line through the points.</summary>
    public static Outline Blob(params double[] points) => Polygon(0, Smooth(Points(points), closed: true));

    /// <summary>An area with corners, rounded from the outside by <paramref name="round"/>.</summary>
    public static Outline Poly(double round, params double[] points) => Polygon((float)round, Points(points));

    public static Outline Star(double x, double y, double radius, double inner, int rays, double round)
    {
        var points = new Vector2[rays * 2];
        for (var i = 0; i < points.Length; i++)
        {
            // The first ray points up and the rest follow clockwise. Five rays make ten points, 36
            // degrees apart, by turns at radius and at inner.
            var (sin, cos) = Math.SinCos(Math.PI * i / rays);
            var r = i % 2 == 0 ? radius : inner;
            points[i] = new((float)(x + r * sin), (float)(y - r * cos));
        }
        return Polygon((float)round, points);
    }

    public Outline Move(double x, double y)
    {
        var by = new Vector2((float)x, (float)y);
        // The point is moved back instead of the shape forward; Turn and Scale work the same way.
        return new(p => At(p - by));
    }

    /// <summary>Joined copies of a shape around 0, 0, each moved to a point.</summary>
    public Outline Copies(params double[] points)
    {
        var places = Points(points);
        return new(p =>
        {
            // Without any places this stays at the largest number, so nothing is drawn.
            var nearest = float.MaxValue;
            foreach (var place in places) nearest = MathF.Min(nearest, At(p - place));
            return nearest;
        });
    }

    /// <summary>Turned clockwise about a point, in degrees.</summary>
    public Outline Turn(double degrees, double x = 0, double y = 0)
    {
        var (sin, cos) = MathF.SinCos((float)(degrees * Math.PI / 180));
        var centre = new Vector2((float)x, (float)y);
        return new(p =>
        {
            var q = p - centre;
            return At(new Vector2(q.X * cos + q.Y * sin, q.Y * cos - q.X * sin) + centre);
        });
    }

    public Outline Scale(double factor, double x = 0, double y = 0)
    {
        var f = (float)factor;
        var centre = new Vector2((float)x, (float)y);
        // Multiplying by f brings the distance back to outer units. Far shrinks along with it: at
        // factor 0.5 distances may be inexact beyond 0.1. The factor must be above zero.
        return new(p => At((p - centre) / f + centre) * f);
    }

    /// <summary>Joined with its own mirror picture, left to right.</summary>
    public Outline Both() => new(p => MathF.Min(At(p), At(p with { X = -p.X })));

    /// <summary>Joined so that the two flow into each other.</summary>
    public Outline Melt(Outline other, double softness = 0.1)
    {
        // Where both distances are equal, h is 1 and the result drops by exactly the softness: two
        // of 0.05 become -0.05. Once they differ by k, the nearer one counts alone. Softness must
        // be above zero, as k divides.
        var k = (float)softness * 4;
        return new(p =>
        {
            float a = At(p), b = other.At(p), h = MathF.Max(k - MathF.Abs(a - b), 0) / k;
            return MathF.Min(a, b) - h * h * k / 4;
        });
    }

    private static Vector2[] Points(double[] values)
    {
        // An odd value at the end is dropped.
        var points = new Vector2[values.Length / 2];
        for (var i = 0; i < points.Length; i++) points[i] = new((float)values[2 * i], (float)values[2 * i + 1]);
        return points;
    }

    private static Vector2[] Smooth(Vector2[] points, bool closed)
    {
        const int steps = 6;
        var count = points.Length;
        // The curve needs a neighbour on either side: a closed line takes it from the other end,
        // an open one repeats its end point.
        Vector2 Get(int i) => points[closed ? (i + count) % count : Math.Clamp(i, 0, count - 1)];
        var result = new List<Vector2>();
        for (var i = 0; i < (closed ? count : count - 1); i++)
            for (var step = 0; step < steps; step++)
                result.Add(CatmullRom.At(Get(i - 1), Get(i), Get(i + 1), Get(i + 2), step / (float)steps));
        // Each span stops short of its end, where the next begins, so an open line still lacks its
        // last point. Four points give 19 when open and 24 when closed.
        if (!closed) result.Add(points[^1]);
        return [.. result];
    }

    private static Outline Stroke(double width, Vector2[] points)
    {
        var sides = Sides(points, closed: false);
        var frame = new Frame(points);
        var half = (float)width / 2;
        return new(p =>
        {
            // The box holds all points, so the stroke cannot be nearer than this, and the sides
            // need not be searched.
            if (frame.Distance(p) - half is > Far and var far) return far;
            // Squares keep the same order, so one root at the end is enough.
            var nearest = float.MaxValue;
            foreach (ref readonly var side in sides.AsSpan()) nearest = MathF.Min(nearest, side.DistanceSquared(p));
            return MathF.Sqrt(nearest) - half;
        });
    }

    /// <summary>The area inside of one or more closed lines; a line inside of another cuts a hole.</summary>
    public static Outline Polygon(float round, params Vector2[][] lines)
    {
        // Each line is closed by itself, so no side leads from one to the next.
        var sides = lines.SelectMany(points => Sides(points, closed: true)).ToArray();
        var frame = new Frame([.. lines.SelectMany(points => points)]);
        return new(p =>
        {
            if (frame.Distance(p) - round is > Far and var far) return far;
            var nearest = float.MaxValue;
            var inside = false;
            foreach (ref readonly var side in sides.AsSpan())
            {
                nearest = MathF.Min(nearest, side.DistanceSquared(p));
                // Each side crossed on the way to the right flips the answer. From within a hole
                // there are two crossings, hence outside.
                inside ^= side.Crosses(p);
            }
            // Subtracting round moves the outline outward: a point 0.03 outside is 0.02 inside
            // when round is 0.05.
            return (inside ? -1 : 1) * MathF.Sqrt(nearest) - round;
        });
    }

    private static Side[] Sides(Vector2[] points, bool closed)
    {
        var sides = new Side[closed ? points.Length : points.Length - 1];
        for (var i = 0; i < sides.Length; i++) sides[i] = new(points[i], points[(i + 1) % points.Length]);
        return sides;
    }

    private readonly struct Side(Vector2 from, Vector2 to)
    {
        /// <summary>
        /// Dividing by the squared length here lets one dot product give the share along the side.
        /// The tiny minimum covers a side whose ends coincide, which then counts as a point.
        /// </summary>
        private readonly Vector2 _from = from, _along = to - from, _share = (to - from) / MathF.Max((to - from).LengthSquared(), 1e-9f);

        public float DistanceSquared(Vector2 p) => (p - _from - _along * Math.Clamp(Vector2.Dot(p - _from, _share), 0, 1)).LengthSquared();

        /// <summary>
        /// Only a side with one end above p and the other not can count, so a corner shared by two
        /// sides is not counted twice in passing, and the division never meets a level side.
        /// </summary>
        public bool Crosses(Vector2 p) => _from.Y > p.Y != _from.Y + _along.Y > p.Y && p.X < _along.X * (p.Y - _from.Y) / _along.Y + _from.X;
    }

    /// <summary>The box around some points. From far away its distance is good enough, and quick.</summary>
    private sealed class Frame(Vector2[] points)
    {
        /// <summary>
        /// Aggregate throws without points, so a shape needs at least one.
        /// </summary>
        private readonly Vector2 _from = points.Aggregate(Vector2.Min), _to = points.Aggregate(Vector2.Max);

        public float Distance(Vector2 p) => Vector2.Max(Vector2.Max(_from - p, p - _to), Vector2.Zero).Length();
    }
}
