using System.Collections;

namespace Content.Plays;

/// <summary>
/// "turns TIMES SECONDS PLACE": stands on horseback close beside something solid at a place whose name begins like that, and presses a key that leads
/// elsewhere. Her head or her tail is in it for no longer than that while she turns, on average, and she gets on.
/// </summary>
internal sealed class TurnWords
{
    private const float Key = 45, Nearest = 0.6f, Furthest = 1.4f; // degrees between the ways of the keys, and metres from the thing
    private const float Riding = 1, Long = 0.15f; // seconds
    private const float Seldom = 0.01f; // of all turns: right round beside the cart takes her most of that second
    private const float Deep = 0.15f, Knee = 0.45f; // metres
    private const float Clear = 2, Headway = 1; // metres: with so much free ground ahead she gets on so far
    private const int Tries = 2000;

    private readonly IPlayStage _stage;
    private readonly PlayLine _line;
    private readonly Random _chance;
    private readonly List<Obstacle> _things;

    private TurnWords(IPlayStage stage, PlayLine line, string place)
    {
        _stage = stage;
        _line = line;
        _chance = new(stage.World.Chance.Next());
        _things = World.All<Obstacle>().FindAll(one => (one.Layer & Layers.Solid) != 0 && one.Object.Path.Contains($"/{place}", StringComparison.Ordinal));
        if (_things.Count == 0) throw line.Wrong("something solid there", "nothing");
    }

    private World World => _stage.World;
    private Ways Ways => World.Space.Ways;
    private RidingHorseActor Horse => World.Find<RidingHorseActor>()!;

    public static void Teach(PlayWords words) => words.Line("turns", line =>
    {
        var times = (int)line.Amount(0, "how many turns");
        var most = line.Amount(1, "seconds in something each time");
        var place = line.Word(2, "how the place begins");
        line.EndsAfter(3);
        return stage => new TurnWords(stage, line, place).Turn(times, most);
    });

    /// <summary>No screen has come up, either.</summary>
    private bool IsSteered => Horse.RidingMoveController.IsEnabled && World.Container.Get<IUIChainService>().IsRunningInBackground;

    private IEnumerable Turn(int times, float most)
    {
        using var doors = new ClosedDoors(World);
        var (inside, longest, held, home) = (0f, 0f, 0, Horse.Object.Position);
        for (var time = 0; time < times; time++)
        {
            foreach (var frame in new Calm(_stage, _line.Wrong).Reach()) yield return frame;
            foreach (var frame in RideWords.Mount(_stage, _line)) yield return frame;
            var (start, yaw, way) = Choose(home);
            HoofWords.Put(World, start, yaw);
            yield return null;
            var within = 0f;
            for (var end = World.Clock.Time + Riding; World.Clock.Time < end && IsSteered;)
            {
                HoofWords.Steer(World, way);
                yield return null;
                if (IsInSomething()) within += World.Clock.Delta;
            }
            HoofWords.Press(World, default);
            yield return null;
            var isHeld = IsSteered && Vector3.Distance(Horse.Object.Position, start) < Headway;
            inside += within;
            longest = MathF.Max(longest, within);
            if (isHeld) held++;
            if (within <= Long && !isHeld) continue;
            var fault = isHeld ? ", and held" : "";
            _stage.Print($"{within:0.00} s in something{fault}, from {start.X:0.0} {start.Z:0.0} looking {yaw:0}, ridden {Angles.YawOf(way):0}");
        }
        var found = $"{inside / times:0.000} s each time, {longest:0.00} s at most, held {held} times";
        _stage.Print(found);
        if (inside > times * most || held > times * Seldom) throw _line.Wrong($"no more than {most} s in something, and hardly ever held", found);
    }

    /// <summary>Beside one of the things, with room for her whole length, and for a start.</summary>
    private (Vector3 Spot, float Yaw, Vector3 Way) Choose(Vector3 home)
    {
        for (var tries = 0; tries < Tries; tries++)
        {
            var form = _things[_chance.Next(_things.Count)].Object;
            var spot = form.Position.WithY(0) + Angles.Along(_chance.NextSingle() * 360) * float.Lerp(Nearest, 2 * Furthest, _chance.NextSingle());
            var yaw = _chance.Next(8) * Key;
            var way = Angles.Along(_chance.Next(8) * Key);
            if (World.Find<Thoroughfare>(door => door.IsNear(spot)) != null) continue; // whoever stops there is gone
            if (!Ways.IsFree(spot) || !Ways.IsReachable(home, spot) || !Ways.IsStraight(spot, spot + way * Clear)) continue;
            if (!Horse.RidingMoveController.Body.Fits(spot.WithY(World.Space.HeightAt(spot)), Angles.Along(yaw))) continue;
            if (IsSolid(spot, Angles.Along(yaw + 90)) == IsSolid(spot, Angles.Along(yaw - 90))) continue; // no horse turns in a narrow lane
            return (spot, yaw, way);
        }
        throw _line.Wrong("something solid to stand beside", "none with free ground round it");
    }

    private bool IsSolid(Vector3 spot, Vector3 side) => World.Space.Ray(spot.WithY(World.Space.HeightAt(spot) + Knee), side, Furthest, out _, Layers.Solid);

    private bool IsInSomething()
    {
        var (spot, ahead, body) = (Horse.Object.Position + Vector3.UnitY * Knee, Horse.Object.Forward, Horse.RidingMoveController.Body);
        return World.Space.Ray(spot, ahead, body.Nose - Deep, out _, Layers.Solid) || World.Space.Ray(spot, -ahead, body.Rump - Deep, out _, Layers.Solid);
    }
}
