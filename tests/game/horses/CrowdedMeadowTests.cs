/// <summary>Rides among guests' horses and walls, with one key held and then another, each of them once more with no other horse there.</summary>
public sealed class CrowdedMeadowTests : IDisposable
{
    private const float Key = 45, Frame = 1 / 60f; // degrees and seconds
    private const float Riding = 1.6f, Turning = 0.7f; // seconds with the second key, and at most with the first
    private const float Aside = 2, Back = 0.6f, Late = 4.8f; // metres that others may cost her
    private const float Clearly = 6, Straight = 1.4f; // metres, for a ride with none of them there
    private const float Touched = 0.05f, FarOff = 100; // metres

    private readonly RidingWorld _game = new();
    private readonly Random _chance = new(1);
    private readonly SceneObject _horse;
    private readonly Vector3 _home;

    public CrowdedMeadowTests()
    {
        _horse = _game.Mount().Object;
        _home = _horse.Position;
        var middle = Flattening.Flat(_home);
        Put(new Ground { Low = middle - new Vector2(20), High = middle + new Vector2(20) });
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Whoever_stands_there_a_ridden_horse_gets_to_where_the_key_points()
    {
        var others = Enumerable.Range(0, 5).Select(_ => Put(new Bulk())).ToList();
        var walls = new[] { 0.3f, 0.3f, 2.5f, 2.5f }.Select(length => Put(new Obstacle { Shape = Shape.Box(length, 2, 0.3f) })).ToList();
        var (met, elsewhere) = (0, 0);
        for (var ride = 0; ride < 1000; ride++)
        {
            var first = _chance.Next(8) * Key;
            var next = first + _chance.Next(-2, 3) * Key;
            var turning = _chance.NextSingle() * Turning;
            foreach (var wall in walls) wall.Place(AnySpot(nearest: 2), Angles.Turn(0, _chance.Next(4) * Key, 0));
            foreach (var other in others) other.Place(AnySpot(nearest: 1), Angles.Turn(0, _chance.NextSingle() * 360, 0));
            if (Ride(first, turning, next) is not { } among) continue;
            foreach (var other in others) other.Position += Vector3.UnitX * FarOff;
            var alone = Ride(first, turning, next)!.Value;
            if (MathF.Abs(alone.Ahead - among.Ahead) + MathF.Abs(alone.Aside - among.Aside) < Touched) continue;
            if (alone.Ahead < Clearly || MathF.Abs(alone.Aside) > Straight) continue;
            met++;
            if (MathF.Abs(among.Aside - alone.Aside) > Aside || among.Lost - alone.Lost > Back || alone.Ahead - among.Ahead > Late) elsewhere++;
        }
        Assert.InRange(met, 200, 1000);
        Assert.InRange((float)elsewhere / met, 0, 0.14f);
    }

    /// <summary>How far the second key leads her, to its right as well, and takes her back at the worst. Nothing if she would begin in another one.</summary>
    private (float Ahead, float Aside, float Lost)? Ride(float first, float turning, float next)
    {
        _horse.Place(_home, Angles.Turn(0, first, 0));
        _game.Hub.RidingHorseActor!.RidingMoveController.StepUpTo(_home);
        _game.Step();
        if (_horse.Get<Bulk>().MeetsOther(_home, _horse.Forward)) return null;
        _game.Run(turning, Flattening.Flat(Angles.Along(first)));
        var (start, made, furthest, lost) = (_horse.Position, 0f, 0f, 0f);
        for (var seconds = 0f; seconds < Riding; seconds += Frame)
        {
            _game.Run(Frame, Flattening.Flat(Angles.Along(next)));
            made = Vector3.Dot(_horse.Position - start, Angles.Along(next));
            furthest = MathF.Max(furthest, made);
            lost = MathF.Max(lost, furthest - made);
        }
        var aside = Vector3.Dot(_horse.Position - start, Angles.Along(next + 90));
        _game.Run(1); // she comes to rest
        return (made, aside, lost);
    }

    private SceneObject Put(Component one)
    {
        var thing = new SceneObject("Thing").With(one);
        _game.World.Lasting.Add(thing);
        return thing;
    }

    private Vector3 AnySpot(float nearest) => _home + Angles.Along(_chance.NextSingle() * 360) * (nearest + 4 * _chance.NextSingle());
}
