using System.Numerics;

namespace Engine;

/// <summary>
/// Finds a side from which one sees what a camera comes near for: a great moment comes wherever the player stands, and he, his horse or a
/// lantern may stand right before it.
/// </summary>
public sealed class Vantage(World world)
{
    private const float Aspect = 16f / 9, FieldOfView = 40;
    private const float Arm = 0.8f; // of the way to what is shown: what is nearer to the camera fills the picture
    private const float Missed = 0.5f; // whoever stands before it is not seen, and should not be missing either
    private const float Steepest = 50; // degrees, unless it is wished steeper
    private const float OverGround = 0.5f; // metres
    private const float HiddenWeighs = 4, LiftWeighs = 0.04f, DegreesWeigh = 0.0015f; // as much as a picture that is filled from edge to edge

    private static readonly float[] Turns = [0, 15, -15, 30, -30, 45, -45, 60, -60, 75, -75];
    private static readonly float[] Lifts = [0, 12, 24, 36];
    private static readonly float[] Across = [-0.8f, -0.4f, 0, 0.4f, 0.8f], Upward = [-0.7f, -0.1f, 0.5f]; // of half the picture

    private readonly List<View> _near = [], _beside = []; // the latter without a house around it
    private readonly Dictionary<SceneObject, int> _worst = [];

    /// <summary>The way to the camera that is as much like the wished one as can be, with a free sight from there.</summary>
    /// <param name="shown">What is to be seen. Its object is in the middle of the picture.</param>
    /// <param name="wished">From there to the camera, in the axes of the world.</param>
    public Vector3 Find(InSight shown, Vector3 wished)
    {
        ListNear(shown, wished.Length());
        var best = wished;
        var least = float.MaxValue;
        foreach (var lift in Lifts)
            foreach (var turn in Turns)
            {
                var offset = Turned(wished, turn, lift);
                var eye = shown.Object.Position + offset;
                if (lift > 0 && offset.Y > offset.Length() * MathF.Sin(float.DegreesToRadians(Steepest))) continue;
                if (eye.Y < world.Space.HeightAt(eye) + OverGround) continue;
                var seen = Judge(shown, eye);
                var cost = seen.Hidden * HiddenWeighs + (seen.IsFree ? 0 : seen.Filled) + MathF.Abs(turn) * DegreesWeigh + (lift > 0 ? LiftWeighs : 0);
                if (cost >= least) continue;
                (least, best) = (cost, offset);
                if (seen.IsFree && lift == 0) return best;
            }
        return best;
    }

    /// <summary>What one sees of it from there.</summary>
    public Outlook Look(InSight shown, Vector3 offset)
    {
        ListNear(shown, offset.Length());
        return Judge(shown, shown.Object.Position + offset);
    }

    private static Vector3 Turned(Vector3 way, float turn, float lift)
    {
        var side = Vector3.Normalize(Vector3.Cross(way, Vector3.UnitY));
        var lifted = Vector3.Transform(way, Quaternion.CreateFromAxisAngle(side, float.DegreesToRadians(lift)));
        return Vector3.Transform(lifted, Angles.Turn(0, turn, 0));
    }

    private void ListNear(InSight shown, float distance)
    {
        _near.Clear();
        _beside.Clear();
        foreach (var group in world.Views.Groups)
            foreach (var view in group.Views)
            {
                view.Refresh();
                if (view.Opacity <= Cover.Faint && !ComesBack(view)) continue;
                if (Vector3.Distance(view.Instance.Position, shown.Middle) > distance + group.Mesh.Reach * view.Size) continue;
                if (shown.IsOwn(view.Object)) continue;
                _near.Add(view);
                if (!Cover.IsAround(view, shown.Middle)) _beside.Add(view);
            }
    }

    /// <summary>What has only made room for the rider is there again as soon as the camera is elsewhere.</summary>
    private static bool ComesBack(View view) => view is { ShadesGround: true, IsLeaving: false };

    private Outlook Judge(InSight shown, Vector3 eye)
    {
        _worst.Clear();
        var (hidden, filled) = (0f, 0);
        for (var i = 0; i < InSight.Parts; i++)
            if (FindHiding(_near, eye, shown.Part(i, eye), weight: Across.Length * Upward.Length) is { } view)
                hidden += view.Kind == ViewKind.Still ? 1 : Missed;
        var (forward, right, up) = Axes(shown.Object.Position - eye);
        var height = MathF.Tan(float.DegreesToRadians(FieldOfView / 2));
        var depth = Vector3.Distance(eye, shown.Object.Position) * Arm;
        foreach (var x in Across)
            foreach (var y in Upward)
                if (FindHiding(_beside, eye, eye + (forward + right * (x * height * Aspect) + up * (y * height)) * depth, weight: 1) != null) filled++;
        var worst = _worst.Count > 0 ? _worst.MaxBy(static one => one.Value).Key : null;
        return new(MathF.Min(1, hidden / InSight.Parts + shown.Averted(eye)), (float)filled / (Across.Length * Upward.Length), worst);
    }

    private static (Vector3 Forward, Vector3 Right, Vector3 Up) Axes(Vector3 way)
    {
        var forward = Vector3.Normalize(way);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, forward));
        return (forward, right, Vector3.Cross(forward, right));
    }

    private View? FindHiding(List<View> views, Vector3 eye, Vector3 part, int weight)
    {
        foreach (var view in views)
        {
            if (!Cover.Meets(view, eye, part)) continue;
            _worst[view.Object] = _worst.GetValueOrDefault(view.Object) + weight;
            return view;
        }
        return null;
    }
}
