using Content.Sounds;

namespace Content.Scenes;

/// <summary>
/// A small animal that potters about its parent: it goes a little way, looks for food, and makes off when the rider or a horse comes too near.
/// </summary>
internal sealed class Roaming : Component
{
    private const float Shyness = 1.5f, OutOfSight = 30, Arrived = 0.05f; // metres
    private const float Hooves = 1; // metres from one end of a horse
    private const float Hurry = 3; // times its speed
    private const float Innermost = 0.45f; // of its range: nearer to the middle, the slices are too narrow
    private const float Outermost = 2, Further = 0.1f; // of its range as well: where it makes off to, and from one try to the next
    private const float DegreesASecond = 500;
    private const int ShortestMeal = 2, LongestMeal = 4; // in bows and the pauses between them

    private readonly List<Neighbour> _near = new(8);
    private IPlayer _rider = null!;

    /// <summary>The middle and the width of its own slice of the ground, in degrees: a family's members never walk through each other.</summary>
    public (float Middle, float Width) Slice { get; set; } = (0, Angles.PerTurn);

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

    protected override void OnEnabled() => Run(Live());

    [Inject]
    private void Construct(IPlayer rider) => _rider = rider;

    private IEnumerator<Wait> Live()
    {
        Object.LocalPosition = Anywhere(flees: true);
        Object.Yaw = Angles.PerTurn * Luck();
        for (var wasStartled = false; ;)
        {
            yield return Wait.Frame;
            while (FromRider.Length() > OutOfSight) yield return Wait.Seconds(1);
            var meal = Bow.Seconds * (ShortestMeal + (int)((LongestMeal - ShortestMeal + 1) * Luck()));
            for (var time = 0f; time < meal && !IsStartled(); time += World.Clock.Delta)
            {
                Peck(time);
                yield return Wait.Frame;
            }
            var flees = IsStartled();
            if (flees && !wasStartled) Voice?.Play();
            wasStartled = flees;
            var goal = Anywhere(flees);
            for (var gone = 0f; Step(goal, flees ? Hurry * Speed : Speed, ref gone);) yield return Wait.Frame;
        }
    }

    private bool IsStartled()
    {
        World.Space.FindNeighbours(Object, Hooves, _near);
        return IsScary(Object.Position);
    }

    /// <summary>Whether the rider or a horse is too near to a spot.</summary>
    private bool IsScary(Vector3 spot)
    {
        if ((spot - _rider.CameraTarget.Position).WithY(0).Length() < Shyness) return true;
        foreach (var one in _near)
            if (one.IsBulky && Vector2.Distance(one.Spot, Flattening.Flat(spot)) < Hooves) return true;
        return false;
    }

    /// <summary>Down and up again, and then as long a look around.</summary>
    private void Peck(float time)
    {
        var bow = MathF.Max(0, MathF.Sin(time / Bow.Seconds * MathF.PI));
        Object.Rotation = Angles.Turn(Bow.Degrees * bow, Object.Yaw, 0);
    }

    /// <summary>False once it is there.</summary>
    private bool Step(Vector3 goal, float speed, ref float gone)
    {
        var here = Object.LocalPosition.WithY(0);
        var left = Vector3.Distance(here, goal);
        Object.LocalPosition = here;
        if (left < Arrived) return false;
        var stride = MathF.Min(left, speed * World.Clock.Delta);
        gone += stride;
        var heading = Angles.YawOf(Object.Parent!.ToWorld(goal) - Object.Position);
        var hop = Steps.Height * MathF.Abs(MathF.Sin(gone * Steps.Count * MathF.PI));
        Object.Rotation = Angles.Turn(0, Angles.Toward(Object.Yaw, heading, DegreesASecond * World.Clock.Delta), 0);
        Object.LocalPosition = Vector3.Lerp(here, goal, stride / left).WithY(hop);
        return true;
    }

    /// <summary>In its own slice, and further out while the rider or a horse stands there. Who does not flee passes by them, too.</summary>
    private Vector3 Anywhere(bool flees)
    {
        World.Space.FindNeighbours(Object, 2 * Outermost * Range + Hooves, _near);
        for (var reach = 1f; ; reach += Further)
        {
            var way = Angles.Turn(0, Slice.Middle + Slice.Width * (Luck() - 0.5f), 0);
            var spot = Vector3.Transform(Vector3.UnitZ * Range * reach * float.Lerp(Innermost, 1, Luck()), way);
            var there = Object.Parent!.ToWorld(spot);
            if (reach > Outermost || !IsScary(there) && (flees || !IsScary((there + Object.Position) / 2))) return spot;
        }
    }

    private float Luck() => World.LookChance.NextSingle();
}
