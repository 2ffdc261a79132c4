/// <summary>What the axe reaches though something stands before it.</summary>
public sealed class BarrierTests
{
    /// <summary>
    /// Both shapes are centred between the far point z = -2, which the test asks from, and z = 0:
    /// the trunk at -1.2, the hedge at -0.7.
    /// </summary>
    private static readonly Shape Trunk = Shape.Cylinder(0.25f, 2, new(0, 1, -1.2f));
    private static readonly Shape Hedge = Shape.Box(new(3, 2, 0.4f), new(0, 1, -0.7f));

    /// <summary>
    /// The last row keeps the order-free rule: a trunk beside the hedge does not lift the cover.
    /// </summary>
    public static TheoryData<Shape[], bool> Cases => new()
    {
        { [], false },
        { [Trunk], false },
        { [Hedge], true },
        { [Trunk, Hedge], true },
    };

    [Theory, MemberData(nameof(Cases))]
    public void A_blow_goes_round_a_trunk_and_never_through_a_hedge(Shape[] between, bool isCovered)
    {
        using var game = new BreakableWorld();
        foreach (var shape in between) game.Put(new Obstacle { Shape = shape, Layer = Layers.Solid });
        var bush = game.Bushes[0];
        GameModules.BreakableSystem.Barrier barrier = new(bush.World.Space);
        // IsCovered and IsBefore must give the same answer for the same point, so a change to one
        // has to keep the other in step.
        Assert.Equal(isCovered, barrier.IsCovered(bush, new(0, 1, -2), out _));
        Assert.Equal(isCovered, barrier.IsBefore(bush, new(0, 1, -2)));
    }
}
