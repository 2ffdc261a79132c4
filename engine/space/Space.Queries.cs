/*
 * Answers ray, sphere and box queries against solids, triggers and the ground. Each query first
 * calls Refresh, so that moves still waiting are taken in, then has Collect gather candidates into
 * _near, and tests their exact forms. _near and _byDistance are shared by all queries, so one must
 * be finished before the next begins.
 */
using System.Numerics;
using static Engine.Flattening;

namespace Engine;

// What a ray meets and what an area holds. Layers choose; the order is fixed: the nearest first, among equals the older one.
public sealed partial class Space
{
    private const float LongestRay = 200, GroundStep = 0.5f;
    private const int Halvings = 12; // of the step in which a ray has passed the ground

    private readonly ByDistance _byDistance = new();

    public bool Ray(Vector3 from, Vector3 direction, float length, out RayHit hit, uint mask = Layers.Solid | Layers.Ground)
    {
        Refresh();
        // The direction may have any length but zero, which has no normal form. All hits are
        // shares of this way: 0.25 of 40 metres is a hit at 10.
        var way = Vector3.Normalize(direction) * MathF.Min(length, LongestRay);
        var end = from + way;
        var best = float.MaxValue;
        var normal = Vector3.Zero;
        Collider? nearest = null;
        Collect(Vector2.Min(Flat(from), Flat(end)), Vector2.Max(Flat(from), Flat(end)), mask);
        foreach (var one in _near)
        {
            if (!one.Form.Meets(from, way, out var share, out var side) || share > best || share == best && one.Number > nearest!.Number) continue;
            best = share;
            normal = side;
            nearest = one;
        }
        // A collider at the same share as the ground wins. A ground hit carries no collider, so
        // its surface name comes from the ground.
        if ((mask & Layers.Ground) != 0 && MeetsGround(from, way, out var below) && below < best)
        {
            best = below;
            normal = Vector3.UnitY;
            nearest = null;
        }
        var point = from + way * best;
        hit = best > 1 ? default : new(point, normal, way.Length() * best, nearest, nearest?.Surface ?? Ground?.Surface(point.X, point.Z) ?? "");
        return best <= 1;
    }

    /// <summary>Whether nothing on these layers stands between two points.</summary>
    public bool IsClear(Vector3 from, Vector3 to, uint mask = Layers.Solid) =>
        from == to || !Ray(from, to - from, Vector3.Distance(from, to), out _, mask & ~Layers.Ground);

    public void InSphere(Vector3 center, float radius, List<Collider> found, uint mask = Layers.All) => Find(Form.Sphere(center, radius), found, mask);

    public void InBox(Vector3 center, Vector3 size, float yaw, List<Collider> found, uint mask = Layers.All) => Find(Form.Box(center, size, yaw), found, mask);

    private void Find(in Form form, List<Collider> found, uint mask)
    {
        Refresh();
        // Whatever the caller had in the list is lost.
        found.Clear();
        Collect(form.Middle - form.Reach, form.Middle + form.Reach, mask);
        foreach (var one in _near)
            if (one.Form.Overlaps(form)) found.Add(one);
        _byDistance.From = form.Center;
        found.Sort(_byDistance.Order);
    }

    private void Collect(Vector2 low, Vector2 high, uint mask)
    {
        _near.Clear();
        _solids.Collect(low, high, _near);
        _triggers.Collect(low, high, _near);
        var kept = 0;
        // Packs the matches to the front in their order, then cuts the tail: with 3 of 5 kept, the
        // last 2 go.
        for (var i = 0; i < _near.Count; i++)
            if ((_near[i].Layer & mask) != 0) _near[kept++] = _near[i];
        _near.RemoveRange(kept, _near.Count - kept);
    }

    private bool MeetsGround(Vector3 from, Vector3 way, out float share)
    {
        share = 0;
        // A ray that starts below the ground never meets it.
        if (from.Y < HeightAt(from)) return false;
        if (way.X == 0 && way.Z == 0)
        {
            // From 3 metres up, over ground at 1, a way of -4 gives (1 - 3) / -4 = 0.5. Level or
            // upward, 2 stands for a miss.
            share = way.Y < 0 ? (HeightAt(from) - from.Y) / way.Y : 2;
            return share <= 1;
        }
        // Rounded up, so that no step is longer than GroundStep: 10 metres make 21 steps.
        var steps = (int)(way.Length() / GroundStep) + 1;
        var above = 0f;
        for (var i = 1; i <= steps; i++)
        {
            share = (float)i / steps;
            if (IsAbove(share))
            {
                above = share;
                continue;
            }
            // The crossing lies between above and share. Twelve halvings narrow half a metre to
            // about 0.12 millimetres, and share stays on the lower side.
            for (var halving = 0; halving < Halvings; halving++)
            {
                var middle = (above + share) / 2;
                if (IsAbove(middle)) above = middle;
                else share = middle;
            }
            return true;
        }
        return false;

        bool IsAbove(float share) => from.Y + way.Y * share >= HeightAt(from + way * share);
    }

    private sealed class ByDistance
    {
        /// <summary>
        /// Must be set before each sort, as Compare measures from here.
        /// </summary>
        public Vector3 From;

        /// <summary>Kept, since sorting by a comparer would make one each time.</summary>
        public Comparison<Collider> Order => field ??= Compare;

        private int Compare(Collider one, Collider other)
        {
            var order = Vector3.DistanceSquared(one.Form.Center, From).CompareTo(Vector3.DistanceSquared(other.Form.Center, From));
            return order != 0 ? order : one.Number.CompareTo(other.Number);
        }
    }
}
