namespace Content.Art.Horses;

/// <summary>A body modelled like clay: limbs melt into each other, and dents are pressed into them.</summary>
public sealed class Clay
{
    private const float Far = 10; // metres: further than any point of a body

    private sealed record Limb(Part Part, float Soft, bool Dent, Knot[] Knots, Segment[] Path, int Steps, Vector3 Flat, Vector3 Centre, float Reach);

    /// <summary>A straight bit of a limb. A point's place along it is the product with the measure.</summary>
    private readonly record struct Segment(Vector3 Start, Vector3 Way, Vector3 Measure, float Radius, float Growth);

    private readonly List<Limb> _limbs = [];

    /// <summary>All below this height is cut away, so that hooves are flat.</summary>
    public float Floor { get; init; } = -Far;

    /// <summary>Adds a limb along the knots, which flows into the others over <paramref name="soft"/> metres.</summary>
    public Clay Add(Part part, float soft, params ReadOnlySpan<Knot> knots) => Add(part, soft, default, knots);

    /// <summary>Adds a limb that is squeezed in the direction of <paramref name="flat"/>, by as much as that is long (0 to 1).</summary>
    public Clay Add(Part part, float soft, Vector3 flat, params ReadOnlySpan<Knot> knots) => Put(part, soft, flat, false, knots.ToArray());

    /// <summary>Adds a limb on both sides of the body.</summary>
    public Clay Pair(Part part, float soft, params ReadOnlySpan<Knot> knots) => Pair(part, soft, default, knots);

    public Clay Pair(Part part, float soft, Vector3 flat, params ReadOnlySpan<Knot> knots) =>
        Put(part, soft, flat, false, knots.ToArray()).Put(part, soft, flat with { X = -flat.X }, false, Mirror(knots));

    /// <summary>Presses a limb's shape into what was added before it, on both sides.</summary>
    public Clay Dent(float soft, Vector3 flat, params ReadOnlySpan<Knot> knots) =>
        Put(default, soft, flat, true, knots.ToArray()).Put(default, soft, flat with { X = -flat.X }, true, Mirror(knots));

    private static Knot[] Mirror(ReadOnlySpan<Knot> knots)
    {
        var mirrored = knots.ToArray();
        foreach (ref var knot in mirrored.AsSpan()) knot = new(knot.At with { X = -knot.At.X }, knot.Radius, knot.Bone.Mirrored());
        return mirrored;
    }

    private Clay Put(Part part, float soft, Vector3 flat, bool dent, Knot[] knots)
    {
        var centre = Vector3.Zero;
        foreach (var knot in knots) centre += knot.At / knots.Length;
        var steps = knots.Length > 2 ? 2 : 1; // three knots or more become a smooth curve
        var path = new Segment[Math.Max((knots.Length - 1) * steps, 1)];
        for (var i = 0; i < path.Length; i++)
        {
            Vector4 from = At(i), way = At(i + 1) - from;
            var length = way.AsVector3().LengthSquared();
            path[i] = new(from.AsVector3(), way.AsVector3(), length > 0 ? way.AsVector3() / length : default, from.W, way.W);
        }
        _limbs.Add(new(part, soft, dent, knots, path, steps, flat, centre, knots.Max(k => k.Radius * 1.1f + Vector3.Distance(k.At, centre))));
        return this;

        Vector4 At(int i)
        {
            var k = Math.Min(i / steps, Math.Max(knots.Length - 2, 0));
            var point = CatmullRom.At(Of(k - 1), Of(k), Of(k + 1), Of(k + 2), (i - k * steps) / (float)steps);
            return new(Squeeze(point.AsVector3(), centre, flat), point.W);
        }

        Vector4 Of(int i)
        {
            var knot = knots[Math.Clamp(i, 0, knots.Length - 1)];
            return new(knot.At, knot.Radius);
        }
    }

    /// <summary>Into the space in which a squeezed limb is round.</summary>
    private static Vector3 Squeeze(Vector3 p, Vector3 centre, Vector3 flat)
    {
        var strength = flat.Length();
        return strength == 0 ? p : p + flat * (Vector3.Dot(p - centre, flat) / (strength * (1 - strength)));
    }

    /// <summary>How much faster than the true distance the measured one can grow, because of squeezed limbs.</summary>
    public float Steepness => _limbs.Max(limb => 1 / (1 - limb.Flat.Length()));

    public (Vector3 Min, Vector3 Max) Bounds(float margin)
    {
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var limb in _limbs)
            foreach (var knot in limb.Knots)
            {
                min = Vector3.Min(min, knot.At - new Vector3(knot.Radius + margin));
                max = Vector3.Max(max, knot.At + new Vector3(knot.Radius + margin));
            }
        return (min, max);
    }

    /// <summary>Distance to the surface, negative inside.</summary>
    public float Distance(Vector3 p)
    {
        var distance = Far;
        foreach (var limb in _limbs)
        {
            if (Misses(limb, p, (limb.Dent ? 0 : distance) + limb.Soft)) continue;
            var other = Distance(limb, p, out _);
            distance = limb.Dent ? -Melt(-distance, other, limb.Soft) : Melt(distance, other, limb.Soft);
        }
        return MathF.Max(distance, Floor - p.Y);
    }

    /// <summary>Whether a limb surely lies further from a point than that.</summary>
    private static bool Misses(Limb limb, Vector3 p, float distance)
    {
        var far = limb.Reach + MathF.Max(distance, 0);
        return Vector3.DistanceSquared(p, limb.Centre) > far * far;
    }

    private static float Melt(float a, float b, float soft)
    {
        var near = MathF.Max(soft - MathF.Abs(a - b), 0) / soft;
        return MathF.Min(a, b) - near * near * soft * 0.25f;
    }

    private static float Distance(Limb limb, Vector3 p, out float along)
    {
        p = Squeeze(p, limb.Centre, limb.Flat);
        var path = limb.Path;
        var best = float.MaxValue;
        along = 0;
        for (var i = 0; i < path.Length; i++)
        {
            ref readonly var segment = ref path[i];
            var away = p - segment.Start;
            var t = Math.Clamp(Vector3.Dot(away, segment.Measure), 0, 1);
            var distance = (away - segment.Way * t).Length() - segment.Radius - segment.Growth * t;
            if (distance < best)
            {
                best = distance;
                along = i + t;
            }
        }
        along /= limb.Steps;
        return best;
    }

    public Vector3 Normal(Vector3 p)
    {
        const float e = 0.003f;
        var sum = Vector3.Zero;
        foreach (var corner in (ReadOnlySpan<Vector3>)[new(1, -1, -1), new(-1, -1, 1), new(-1, 1, -1), new(1, 1, 1)]) sum += corner * Distance(p + corner * e);
        return Vector3.Normalize(sum);
    }

    /// <summary>The nearest limb, and how far along it the point lies (0 at the first knot, 1 at the last).</summary>
    public (int Limb, Part Part, float Along) Nearest(Vector3 p)
    {
        var best = float.MaxValue;
        var found = 0;
        var place = 0f;
        for (var i = 0; i < _limbs.Count; i++)
        {
            if (_limbs[i].Dent || Misses(_limbs[i], p, best)) continue;
            var distance = Distance(_limbs[i], p, out var along);
            if (distance < best)
            {
                best = distance;
                found = i;
                place = along;
            }
        }
        return (found, _limbs[found].Part, place / Math.Max(_limbs[found].Knots.Length - 1, 1));
    }

    /// <summary>How much each bone moves the point. Limbs share their influence a little further than they melt.</summary>
    public void Weigh(Vector3 p, Span<float> weights)
    {
        weights.Clear();
        var distance = Far;
        foreach (var limb in _limbs)
        {
            var soft = limb.Soft * 1.5f + 0.02f;
            if (limb.Dent || Misses(limb, p, distance + soft)) continue;
            var other = Distance(limb, p, out var along);
            var share = Math.Clamp(0.5f + 0.5f * (distance - other) / soft, 0, 1);
            distance = Melt(distance, other, soft);
            foreach (ref var weight in weights) weight *= 1 - share;
            var k = Math.Min((int)along, Math.Max(limb.Knots.Length - 2, 0));
            var t = Smooth.Step(along - k);
            weights[(int)limb.Knots[k].Bone] += share * (1 - t);
            weights[(int)limb.Knots[Math.Min(k + 1, limb.Knots.Length - 1)].Bone] += share * t;
        }
    }
}
