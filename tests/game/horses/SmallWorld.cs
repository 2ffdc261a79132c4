using System.Globalization;

/// <summary>The real horse, her rider and nothing but a drawing round them. What he does with his keys leads her through it.</summary>
internal sealed class SmallWorld : IDisposable
{
    private const float Frame = 1 / 60f, Settling = 0.4f, Longest = 3; // seconds
    private const float There = 0.5f; // metres

    private readonly RidingWorld _game = new();
    private readonly Drawing _drawing;
    private readonly SceneObject _horse;
    private bool _isRefused;

    public SmallWorld(Drawing drawing)
    {
        _drawing = drawing;
        _horse = _game.Mount().Object;
        _game.Get<IMessagingClient>().Subscribe<HorseRefusedMessage>(_ => _isRefused = true, SubscriptionType.Permanent);
        Riding.OnLeapBegun += () => IsProvenWrong |= _isRefused;
        _game.World.Lasting.Add(drawing.Things);
    }

    /// <summary>She is where she had to come.</summary>
    public bool IsThere { get; private set; }

    /// <summary>Metres by which she was taken back at the worst from where a key has led her.</summary>
    public float Lost { get; private set; }

    /// <summary>Seconds for which her head or her tail was in a wall or in another horse.</summary>
    public float Inside { get; private set; }

    /// <summary>She has leapt over what she had refused, and of which he has told why she cannot.</summary>
    public bool IsProvenWrong { get; private set; }

    /// <summary>Where she has been.</summary>
    public List<Vector3> Way { get; } = [];

    private RidingMoveController Riding => _game.Hub.RidingHorseActor!.RidingMoveController;

    /// <param name="keys">Such as "up 0.2, up right": each for so many seconds, and one without until she is there.</param>
    /// <param name="aside">Metres to the right of where the drawing has her begin.</param>
    public void Ride(string keys, float aside)
    {
        var steps = keys.Split(", ");
        var start = _drawing.Start + Vector3.Cross(Vector3.UnitY, WayOf(steps[0]).Direction()) * aside;
        _horse.Place(start, Angles.Turn(0, Angles.YawOf(WayOf(steps[0])), 0));
        Riding.StepUpTo(start);
        _game.Run(Settling);
        foreach (var step in steps)
        {
            if (step.StartsWith("work", StringComparison.Ordinal)) Riding.EnableFullBodyLookAt(_drawing.Work);
            Hold(WayOf(step), float.TryParse(step.Split(' ')[^1], CultureInfo.InvariantCulture, out var seconds) ? seconds : null);
        }
    }

    public void Dispose() => _game.Dispose();

    private void Hold(Vector3 keys, float? seconds)
    {
        var goals = _drawing.Goals;
        var (furthest, last, isTurned) = (new Vector3(float.NegativeInfinity), _horse.Position, false);
        for (var left = seconds ?? Longest; left > 0 && (seconds != null || !IsThere); left -= Frame)
        {
            _game.Run(Frame, Flattening.Flat(keys));
            Way.Add(_horse.Position);
            if (IsInSomething()) Inside += Frame;
            isTurned |= Vector3.Dot(_horse.Position - last, keys) > 0;
            last = _horse.Position;
            var made = _horse.Position * keys;
            furthest = isTurned ? Vector3.Max(furthest, made) : made;
            Lost = MathF.Max(Lost, MathF.Max(furthest.X - made.X, furthest.Z - made.Z));
            IsThere = goals.Exists(goal => (_horse.Position - goal).WithY(0).Length() < There); // be it that she leaps over it
        }
    }

    private bool IsInSomething()
    {
        const float Deep = 0.15f, Knee = 0.45f; // metres
        var (body, space, spot) = (_horse.Find<VelocityBody>()!, _game.World.Space, _horse.Position + Vector3.UnitY * Knee);
        return space.Ray(spot, _horse.Forward, body.Nose - Deep, out _, Layers.Solid) || space.Ray(spot, -_horse.Forward, body.Rump - Deep, out _, Layers.Solid)
            || _horse.Find<Bulk>()!.IsInOther(Deep, stands: false);
    }

    /// <summary>Where those lead that are named there, each of them 1 long.</summary>
    private static Vector3 WayOf(string keys)
    {
        var way = Vector3.Zero;
        foreach (var word in keys.Split(' '))
            way += word switch { "up" => Vector3.UnitZ, "down" => -Vector3.UnitZ, "right" => Vector3.UnitX, "left" => -Vector3.UnitX, _ => default };
        return way;
    }
}
