/// <summary>Where walkers stand when a horse has come to stand before them, or where they want to go.</summary>
public sealed class BesideHorseTests : IDisposable
{
    private const float Beside = 0.55f, Reach = 1; // metres: from its spine, where nobody stands in it, and from a mark to whoever works there

    private readonly TestWorld _test = new();
    private readonly Bulk _horse = new();
    private readonly Walker _walker = new() { SharesGoal = true };

    public BesideHorseTests() => _test.Put(new Ground { Low = new(-10), High = new(10) });

    public void Dispose() => _test.Dispose();

    [Theory]
    [InlineData(0, 0)]
    [InlineData(90, 0)] // she comes at its tail
    [InlineData(45, 0.3f)]
    [InlineData(-90, -0.4f)]
    public void Who_works_where_a_horse_stands_does_so_beside_it(float yaw, float aside)
    {
        Stand(new(aside, 0, 0), yaw);
        Walk(from: new(5, 0, 0.2f), to: default);
        _test.Run(6);
        Assert.InRange(Apart, Beside, Reach);
        Assert.InRange(_walker.Object.Position.Length(), 0, Reach);
        _horse.Object.Position = new(-6, 0, 0);
        _test.Run(2);
        Assert.Equal((default, false), (_walker.Object.Position, _walker.IsOnWay));
    }

    [Theory]
    [InlineData(-4)]
    [InlineData(-0.2f)] // it has come to stand where she is
    public void Who_only_goes_to_rest_lets_a_horse_in_a_lane_go_on_first(float from)
    {
        foreach (var side in (float[])[-1, 1]) _test.Put(new Obstacle { Shape = Shape.Box(12, 2, 1) }).Position = new(0, 0, side * 1.6f);
        Stand(default, yaw: 0);
        Walk(new(from, 0, 0), to: new(4, 0, 0));
        _walker.HasTime = true;
        _test.Run(10);
        Assert.InRange(Apart, Beside, 4);
        Assert.InRange(_walker.Object.Position.X, -4, 0);
        _walker.GoTo(new(5, 0, 0)); // now she is needed there
        _test.Run(10);
        Assert.Equal(5, _walker.Object.Position.X);
    }

    private float Apart => Vector2.Distance(_horse.Nearest(Spot), Spot);

    private Vector2 Spot => Flattening.Flat(_walker.Object.Position);

    private void Stand(Vector3 spot, float yaw)
    {
        _test.Put(_horse).Place(spot, Angles.Turn(0, yaw, 0));
        _test.Run(1);
    }

    private void Walk(Vector3 from, Vector3 to)
    {
        _test.Put(_walker).Position = from;
        _test.Step();
        _walker.GoTo(to);
    }
}
