using Content.Art.Shapes;

/// <summary>What becomes of whatever stands in the way.</summary>
public class FadingTests
{
    private const uint Paint = 0xFF;

    /// <summary>Each stands before the rider, and is as high as a house.</summary>
    private static readonly Dictionary<string, Action<MeshBuilder>> Things = new()
    {
        ["house"] = m => m.Block(3, 4, 0.2, Paint).Block(0.2, 4, 2, Paint, x: -1.4, z: -1).Block(0.2, 4, 2, Paint, x: 1.4, z: -1),
        ["roof on posts"] = m => m.Block(0.2, 1.7, 0.2, Paint, x: -1.4).Block(0.2, 1.7, 0.2, Paint, x: 1.4).Block(3, 0.3, 2, Paint, y: 1.7),
        ["fence"] = m => m.Block(0.2, 2, 0.2, Paint, x: -1.4).Block(3, 0.15, 0.1, Paint, y: 0.3).Block(3, 2.8, 0.1, Paint, y: 1.2),
        ["tree"] = m => m.Block(0.5, 1, 0.5, Paint).Block(2, 3.2, 2, Paint, y: 0.8),
        ["stairs"] = m => m.Block(3, 4, 0.5, Paint),
    };

    [Theory]
    [InlineData("house", true, Foot.Walls)] // its walls still bar the way, and one sees that
    [InlineData("roof on posts", true, Foot.None)]
    [InlineData("fence", true, Foot.None)]
    [InlineData("tree", true, Foot.None)]
    [InlineData("stairs", false, Foot.Walls)] // one stands on them
    public void What_is_in_the_way_is_gone_but_for_the_foot_of_a_wall(string name, bool isGone, Foot foot)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put() });
        var builder = new MeshBuilder();
        Things[name](builder);
        var view = new View(builder.Build(name)) { ShadesGround = true };
        var thing = test.Put(view);
        thing.Position = new(0, 0, -1.5f);
        if (name == "stairs") thing.Add(new Underfoot());
        var smoke = thing.AddChild("Chimney").Add(new ParticleEmitter(new()));
        var steam = test.Put(new ParticleEmitter(new())); // hangs below no view, but rises from it
        steam.Position = thing.Position + Vector3.UnitY * view.Mesh!.High.Y;
        test.Run(1);
        Assert.Equal((isGone ? 0 : 1, foot), (view.Opacity, view.Foot));
        Assert.Equal((view.Opacity, view.Opacity), (smoke.Shown, steam.Get<ParticleEmitter>().Shown));
    }
}
