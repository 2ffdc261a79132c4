using System.Numerics;

namespace Engine;

// What the followed one is to see besides himself: whatever is InSight near him, what he works at, and his next steps.
public sealed partial class SeeThrough
{
    private const float Heart = 0.25f, HalfOfWork = 0.3f; // metres: above the foot of what he works at, and to each side of that
    private const int Steps = 3; // on the line: who sees one of them sees where it leads
    private const float Step = 1.2f; // metres

    private readonly List<(object What, Vector3 Middle, float HalfWidth)> _sights = [];
    private readonly List<Vector3> _way = []; // his next steps

    /// <summary>What of <see cref="InHand"/> is to be seen.</summary>
    internal (Vector3 Middle, float HalfWidth)? Work => InHand.IsAlive() ? (InHand.Position + Vector3.UnitY * Heart, HalfOfWork) : null;

    private void FindSights(Vector3 target)
    {
        _sights.Clear();
        if (Work is { } work) _sights.Add((InHand!, work.Middle, work.HalfWidth));
        foreach (var one in World.Views.InSight)
            if (one.IsNear(target)) _sights.Add((one, one.Middle, one.HalfWidth));
        FindWay(target);
    }

    private void FindWay(Vector3 target)
    {
        _way.Clear();
        foreach (var line in World.Views.Lines)
        {
            var points = line.Points;
            if (points.Length < 2 || Vector3.Distance(points[0], target) > Stride) continue;
            var next = Step;
            for (var i = 1; i < points.Length && _way.Count < Steps; i++)
            {
                var length = Vector3.Distance(points[i - 1], points[i]);
                for (; next <= length && _way.Count < Steps; next += Step) _way.Add(Vector3.Lerp(points[i - 1], points[i], next / length));
                next -= length;
            }
            return;
        }
    }

    private bool Hides(View view, (object What, Vector3 Middle, float HalfWidth) sight) =>
        Cover.Crosses(view, Object.Position, sight.Middle, sight.HalfWidth);

    private bool HidesWay(View view)
    {
        foreach (var step in _way)
            if (!Cover.Meets(view, Object.Position, step, canGo: true)) return false;
        return _way.Count == Steps;
    }

    /// <summary>What makes room stays elsewhere, so that nobody takes a house for a ruin or a tree for a stump.</summary>
    private void LeadToHidden()
    {
        var room = World.Views.Room;
        room.LookAnew();
        foreach (var view in _hiding)
        {
            foreach (var one in _sights)
                if (Hides(view, one)) room.LeadTo(one.What, one.Middle);
            if (HidesWay(view)) room.LeadTo(_way, _way[^1]);
        }
    }
}
