using System.Collections;

namespace Content.Plays;

/// <summary>
/// "gate X Z YAW WIDTH LENGTH": rides at a gate, bridge or gap with one key held: from both sides, with each key that leads through, aimed at
/// its middle, at its sides and somewhat beside it. "gates-missed" is then how often he has not come through, at all of them. He also rides
/// past it with a key that leads along it, close by and further off: "gates-entered" is how often he has been taken in there.
/// </summary>
internal sealed class GateWords
{
    private const float Key = 45, Aims = 50; // degrees between the ways of the keys, and between one and the way through
    private const float Beside = 1.7f, RunUp = 5, Clear = 2.5f, Elsewhere = 2.8f, Beyond = 1.2f; // metres
    private const float Riding = 3.5f, Halting = 0.8f; // seconds

    private readonly IPlayStage _stage;
    private readonly Vector3 _middle;
    private readonly float _yaw, _width, _length;
    private bool _isThrough; // in his last ride

    private GateWords(IPlayStage stage, PlayLine line)
    {
        _stage = stage;
        _middle = new(line.Amount(0, "metres to the right"), 0, line.Amount(1, "metres ahead"));
        _yaw = line.Amount(2, "degrees to the right of north that it leads");
        _width = line.Amount(3, "metres between its posts");
        _length = line.Amount(4, "metres from end to end");
    }

    private World World => _stage.World;
    private Ways Ways => World.Space.Ways;
    private SceneObject Horse => World.Find<RidingHorseActor>()!.Object;

    public static void Teach(PlayWords words)
    {
        var (missed, tried, entered) = (0, 0, 0);
        words.Line("gate", line =>
        {
            line.EndsAfter(5);
            return stage => new GateWords(stage, line).Try(line, (isMeant, isThrough) =>
            {
                if (isMeant) tried++;
                if (isMeant && !isThrough) missed++;
                if (!isMeant && isThrough) entered++;
            });
        });
        words.CostlyValue("gates-tried", _ => tried.ToString());
        words.CostlyValue("gates-missed", _ => missed.ToString());
        words.CostlyValue("gates-entered", _ => entered.ToString());
    }

    /// <summary>A bridge may lead to another scene, and he is put on both ends of it.</summary>
    private IEnumerable Try(PlayLine line, Action<bool, bool> count)
    {
        using var doors = new ClosedDoors(World);
        foreach (var (yaw, key, start, isMeant) in Rides())
        {
            if (!Ways.IsFree(start) || !Ways.IsStraight(start, start + Angles.Along(key) * Clear) || !Ways.IsReachable(start, _middle)) continue;
            foreach (var frame in Ride(line, yaw, key, start, isMeant)) yield return frame;
            if (!World.Container.Get<IUIChainService>().IsRunningInBackground) continue; // he was put on a mark that has opened a screen
            count(isMeant, _isThrough);
            if (_isThrough == isMeant) continue;
            var fault = isMeant ? "missed" : "taken into";
            _stage.Print($"{fault} the one at {Tell(_middle)}, ridden {key:0} from {Tell(start)}, and came to {Tell(Horse.Position)}");
        }
    }

    private IEnumerable Ride(PlayLine line, float yaw, float key, Vector3 start, bool isMeant)
    {
        foreach (var frame in new Calm(_stage, line.Wrong).Reach()) yield return frame;
        foreach (var frame in RideWords.Mount(_stage, line)) yield return frame;
        for (var rest = World.Clock.Time + Halting; World.Clock.Time < rest;) yield return null;
        HoofWords.Put(World, start, key);
        _isThrough = false;
        for (var end = World.Clock.Time + Riding; World.Clock.Time < end && !_isThrough;)
        {
            HoofWords.Steer(World, Angles.Along(key));
            yield return null;
            var way = Horse.Position - _middle;
            var isBetweenPosts = MathF.Abs(Vector3.Dot(way, Angles.Along(yaw + 90))) < _width / 2; // and not over the fence beside them
            _isThrough = Vector3.Dot(way, Angles.Along(yaw)) > Beyond - _length / 2 && (isMeant || isBetweenPosts);
        }
        HoofWords.Press(World, default);
        yield return null;
    }

    /// <summary>From either side: those that are meant to lead through, and those past it.</summary>
    private IEnumerable<(float Yaw, float Key, Vector3 Start, bool IsMeant)> Rides()
    {
        foreach (var yaw in (float[])[_yaw, _yaw + 180])
        {
            for (var key = 0f; key < 360; key += Key)
            {
                var slant = Angles.Between(yaw, key);
                if (MathF.Abs(slant) > Aims) continue;
                var elsewhere = Elsewhere / Vector3.Dot(Angles.Along(key), Angles.Along(yaw));
                foreach (var side in (float[])[-1, 1])
                {
                    var isPast = side * slant > 1; // a slanting key leads along the fence to it, or away from it
                    yield return (yaw, key, Start(yaw, key, side * _width / 2), true);
                    if (!isPast) yield return (yaw, key, Start(yaw, key, side * (_width / 2 + Beside)), true);
                    if (isPast || slant == 0) yield return (yaw, key, Start(yaw, key, side * (_width / 2 + elsewhere)), false);
                }
                yield return (yaw, key, Start(yaw, key, 0), true);
            }
            foreach (var key in (float[])[yaw - 90, yaw + 90])
                foreach (var off in (float[])[0.8f, 1.6f, 2.6f])
                    yield return (yaw, key, Start(yaw, key, 0) - Angles.Along(key) * _width / 2 - Angles.Along(yaw) * off, false);
        }
    }

    /// <summary>From where a key leads to its mouth, or so far to the right of that.</summary>
    private Vector3 Start(float yaw, float key, float miss) =>
        _middle - Angles.Along(yaw) * _length / 2 + Angles.Along(yaw + 90) * miss - Angles.Along(key) * RunUp;

    private static string Tell(Vector3 spot) => $"{spot.X:0.0} {spot.Z:0.0}";
}
