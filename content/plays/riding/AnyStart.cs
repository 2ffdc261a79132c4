namespace Content.Plays;

/// <summary>Free ground from which a ride may begin with any key: anywhere, or no further from a spot than a line says, as "X Z METRES".</summary>
internal sealed class AnyStart
{
    private const float Key = 45; // degrees
    private const int Tries = 2000;

    private readonly World _world;
    private readonly PlayLine _line;
    private readonly Random _chance;
    private readonly Vector2 _middle;
    private readonly float _around = float.PositiveInfinity;

    /// <param name="world">In which he rides.</param>
    /// <param name="line">Which says where.</param>
    /// <param name="chance">By which one is chosen.</param>
    /// <param name="first">Of its words about that.</param>
    public AnyStart(World world, PlayLine line, Random chance, int first)
    {
        (_world, _line, _chance) = (world, line, chance);
        if (line.Count > first) (_middle, _around) = Read(line, first);
    }

    public static void Check(PlayLine line, int first)
    {
        if (line.Count > first) Read(line, first);
        line.EndsAfter(first + 3);
    }

    public (Vector3 Spot, float Key) Choose(Vector3 home)
    {
        var ground = _world.Space.Ground!;
        var (low, high) = (Vector2.Max(ground.Low, _middle - new Vector2(_around)), Vector2.Min(ground.High, _middle + new Vector2(_around)));
        var chance = new Random(_chance.Next()); // its own: a bush that now stands where one would begin moves no other
        for (var tries = 0; tries < Tries; tries++)
        {
            var flat = low + (high - low) * new Vector2(chance.NextSingle(), chance.NextSingle());
            var spot = new Vector3(flat.X, 0, flat.Y);
            var key = chance.Next(8) * Key;
            if (!_world.Space.Ways.IsFree(spot) || !_world.Space.Ways.IsReachable(home, spot)) continue;
            var body = _world.Find<RidingHorseActor>()!.RidingMoveController.Body;
            if (body.Fits(spot.WithY(_world.Space.HeightAt(spot)), Angles.Along(key))) return (spot, key);
        }
        throw _line.Wrong("free ground", "none");
    }

    private static (Vector2 Middle, float Around) Read(PlayLine line, int first) =>
        (new(line.Amount(first, "metres to the right"), line.Amount(first + 1, "metres ahead")), line.Amount(first + 2, "metres around it"));
}
