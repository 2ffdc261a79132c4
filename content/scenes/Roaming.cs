using Content.Sounds;

namespace Content.Scenes;

/// <summary>A small animal that potters about its parent: it goes a little way, looks for food, and makes off when the rider comes too near.</summary>
internal sealed class Roaming : Component
{
    private const float Shyness = 1.5f, Hurry = 3, OutOfSight = 30, Arrived = 0.05f;
    private const float DegreesASecond = 500;

    private IPlayer _rider = null!;

    /// <summary>The middle and the width of its own slice of the ground, in degrees: a family's members never walk through each other.</summary>
    public (float Middle, float Width) Slice { get; set; } = (0, 360);

    /// <summary>How far from its parent it goes. Nothing may stand in its way there.</summary>
    public required float Range { get; init; }

    public required float Speed { get; init; }

    /// <summary>How high each step takes it, and how many it makes in a metre.</summary>
    public (float Height, float Count) Steps { get; init; }

    /// <summary>How many degrees it tips forward for food, and for how many seconds.</summary>
    public (float Degrees, float Seconds) Bow { get; init; }

    /// <summary>What it says when it is startled.</summary>
    public Heard? Voice { get; init; }

    private Vector3 FromRider => (Object.Position - _rider.CameraTarget.Position).WithY(0);

    private bool IsStartled => FromRider.Length() < Shyness;

    protected override void OnEnabled() => Run(Live());

    [Inject]
    private void Construct(IPlayer rider) => _rider = rider;

    private IEnumerator<Wait> Live()
    {
        (Object.LocalPosition, Object.Yaw) = (Anywhere(), 360 * Luck());
        for (var wasStartled = false; ;)
        {
            yield return Wait.Frame;
            while (FromRider.Length() > OutOfSight) yield return Wait.Seconds(1);
            for (var (time, rest) = (0f, Bow.Seconds * (2 + (int)(3 * Luck()))); time < rest && !IsStartled; time += World.Clock.Delta)
            {
                var bow = MathF.Max(0, MathF.Sin(time / Bow.Seconds * MathF.PI));
                Object.Rotation = Angles.Turn(Bow.Degrees * bow, Object.Yaw, 0);
                yield return Wait.Frame;
            }
            var flees = IsStartled;
            if (flees && !wasStartled) Voice?.Play();
            wasStartled = flees;
            var goal = flees ? Refuge() : Anywhere();
            for (var gone = 0f; Step(goal, flees ? Hurry * Speed : Speed, ref gone);) yield return Wait.Frame;
        }
    }

    /// <summary>False once it is there.</summary>
    private bool Step(Vector3 goal, float speed, ref float gone)
    {
        var here = Object.LocalPosition.WithY(0);
        var left = Vector3.Distance(here, goal);
        Object.LocalPosition = here;
        if (left < Arrived) return false;
        var (stride, most) = (MathF.Min(left, speed * World.Clock.Delta), DegreesASecond * World.Clock.Delta);
        var turn = Angles.Between(Object.Yaw, Angles.YawOf(Object.Parent!.ToWorld(goal) - Object.Position));
        gone += stride;
        Object.Rotation = Angles.Turn(0, Object.Yaw + Math.Clamp(turn, -most, most), 0);
        Object.LocalPosition = Vector3.Lerp(here, goal, stride / left).WithY(Steps.Height * MathF.Abs(MathF.Sin(gone * Steps.Count * MathF.PI)));
        return true;
    }

    /// <summary>The better of two spots.</summary>
    private Vector3 Refuge()
    {
        var (one, other, rider) = (Anywhere(), Anywhere(), Object.Parent!.ToLocal(_rider.CameraTarget.Position));
        return Vector3.Distance(one, rider) > Vector3.Distance(other, rider) ? one : other;
    }

    private Vector3 Anywhere()
    {
        var way = Angles.Turn(0, Slice.Middle + Slice.Width * (Luck() - 0.5f), 0);
        return Vector3.Transform(Vector3.UnitZ * Range * (0.45f + 0.55f * Luck()), way);
    }

    private float Luck() => World.LookChance.NextSingle();
}
