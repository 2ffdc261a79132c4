/*
 * Puts simple shapes in front of a followed object, lets time pass in a TestWorld, and checks what
 * has become of them: their opacity, and the kind and height of the foot that stays. Camera,
 * CameraBrain and SeeThrough share one object, and a VirtualCamera on another follows the rider,
 * who is a bare object. Thing builds the shapes by name from one table, so a new case needs an
 * entry there and a line of data. The last test does without a camera and fades its object
 * directly.
 */
using Content.Art.Pieces;
using Content.Art.Shapes;

/// <summary>What becomes of whatever stands in the way.</summary>
public class FadingTests
{
    /// <summary>
    /// One colour serves for all shapes, as no test here looks at colour.
    /// </summary>
    private const uint Paint = 0xFF;

    /// <summary>Each stands before the rider, and is as high as a house.</summary>
    private static readonly Dictionary<string, Action<MeshBuilder>> Things = new()
    {
        ["house"] = m => m.Block(3, 4, 0.2, Paint).Block(0.2, 4, 2, Paint, x: -1.4, z: -1).Block(0.2, 4, 2, Paint, x: 1.4, z: -1),
        ["house with a table"] = m => m.Block(3, 4, 1, Paint).Put(table => table.Block(2, 0.1, 0.9, Paint, y: 0.8)
            .Pair(0.7, leg => leg.Block(0.2, 0.8, 0.7, Paint)), z: 1.1),
        ["roof on posts"] = m => m.Block(0.2, 1.7, 0.2, Paint, x: -1.4).Block(0.2, 1.7, 0.2, Paint, x: 1.4).Block(3, 0.3, 2, Paint, y: 1.7),
        ["shower"] = m => m.Block(3, 0.1, 3, Paint).Pair(1.4, post => post.Block(0.2, 1.7, 0.2, Paint)).Block(3, 0.3, 2, Paint, y: 1.7)
            .Block(0.5, 0.8, 0.5, Paint, y: 0.1, x: 0.9, z: 1).Block(0.7, 2, 0.7, Paint, x: -0.9, z: -1), // a tub and a boiler
        ["fence"] = m => m.Block(0.2, 2, 0.2, Paint, x: -1.4).Block(3, 0.15, 0.1, Paint, y: 0.3).Block(3, 2.8, 0.1, Paint, y: 1.2),
        ["tree"] = m => m.Block(0.5, 1, 0.5, Paint).Block(2, 3.2, 2, Paint, y: 0.8),
        ["pen below a horseshoe"] = Pen,
        ["the same on straw"] = m => m.Put(Pen).Block(3, 0.1, 3, Paint),
        ["flags on a line"] = m => m.Block(3, 2, 0.1, Paint, y: 2),
        ["stairs"] = m => m.Block(3, 4, 0.5, Paint),
        ["till below its sign"] = m => m.Block(2.4, 1, 0.7, Paint).Block(0.5, 0.25, 0.4, Paint, y: 1) // with a box on it
            .Block(0.16, 4, 0.16, Paint, x: 1.1).Block(2.4, 2, 0.2, Paint, y: 2),
        ["till between its posts"] = m => m.Block(2.4, 1, 0.7, Paint, z: 1.1).Pair(1.1, post => post.Block(0.16, 4, 0.16, Paint, z: 1.1)),
        ["saw on legs"] = m => m.Block(2, 0.2, 0.8, Paint, y: 0.8).Pair(0.9, leg => leg.Block(0.16, 0.8, 0.16, Paint)).Block(2, 3, 0.1, Paint, y: 1, z: 0.3),
        ["lamp"] = m => m.Block(0.15, 2.7, 0.15, Paint).Block(1.1, 0.3, 0.3, Paint, y: 2.5),
        ["roses on a frame"] = m => m.Pair(0.1, lath => lath.Block(0.05, 2.2, 0.05, Paint))
            .Shrub(0, 0.5, 0, 0.4, Paint).Shrub(0, 1.1, 0, 0.35, Paint),
        ["haystack"] = m => m.Turn(Paint, 12, 0, (1.7, 0), (1.5, 0.7), (1.1, 1.4), (0.6, 1.9), (0, 2.2)),
    };

    /// <summary>
    /// Builds a new mesh with every call, so that tests share no view; a name that is not in the
    /// table throws.
    /// </summary>
    private static View Thing(string name)
    {
        var builder = new MeshBuilder();
        Things[name](builder);
        // The flag is set on all things in these tests but the lid and the cups, so new cases
        // should keep to that difference.
        return new(builder.Build(name)) { ShadesGround = true };
    }

    /// <summary>
    /// A method of its own, as two entries use it, once bare and once on straw. The rail ends at
    /// 0.85 + 0.15 = 1, which is the foot height that both cases expect.
    /// </summary>
    private static void Pen(MeshBuilder m) => m.Block(3, 0.15, 0.1, Paint, y: 0.85).Block(0.5, 3, 0.2, Paint);

    /// <summary>
    /// The foot ends at the top of something low where the shape has it: the table at 0.8 + 0.1 =
    /// 0.9, the shower's tub at 0.1 + 0.8 = 0.9, the saw at 0.8 + 0.2 = 1. The till keeps 1
    /// although the box on it reaches 1.25. The plain house, the tree and the haystack are cut at
    /// 0.45, and flags that hang from 2 upwards leave nothing.
    /// </summary>
    [Theory]
    [InlineData("house", true, Foot.Walls, 0.45f)] // its walls still bar the way, and one sees that
    [InlineData("house with a table", true, Foot.Walls, 0.9f)] // or there would be a pair of stumps
    [InlineData("roof on posts", true, Foot.Posts, 0.45f)] // whatever stops anybody leaves something to see
    [InlineData("shower", true, Foot.Table, 0.9f)] // the washed horse does not stand on bare earth
    [InlineData("fence", true, Foot.Posts, 0.45f)]
    [InlineData("tree", true, Foot.Posts, 0.45f)]
    [InlineData("pen below a horseshoe", true, Foot.Posts, 1)]
    [InlineData("the same on straw", true, Foot.Table, 1)]
    [InlineData("flags on a line", true, Foot.None, 0)]
    [InlineData("stairs", false, Foot.Walls, 0.45f)] // one stands on them
    [InlineData("till below its sign", true, Foot.Table, 1)]
    [InlineData("till between its posts", false, Foot.Table, 1)] // hides his legs alone, and would do so without its posts
    [InlineData("saw on legs", true, Foot.Table, 1)]
    [InlineData("haystack", true, Foot.Heap, 0.45f)]
    [InlineData("roses on a frame", false, Foot.Posts, 0.45f)] // as glass they would look like grass
    public void What_is_in_the_way_is_gone_but_for_what_one_would_walk_into(string name, bool isGone, Foot foot, float height)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put() });
        var view = Thing(name);
        var thing = test.Put(view);
        thing.Position = new(0, 0, -1.5f);
        // The stairs alone get this component, and the case expects them to stay solid although
        // they are 4 high.
        if (name == "stairs") thing.Add(new Underfoot());
        var smoke = thing.AddChild("Chimney").Add(new ParticleEmitter(new()));
        var steam = test.Put(new ParticleEmitter(new())); // hangs below no view, but rises from it
        // High.Y is the top of the mesh, so over the house the steam begins at a height of 4.
        steam.Position = thing.Position + Vector3.UnitY * view.Mesh!.High.Y;
        test.Run(1);
        Assert.Equal((isGone ? 0 : 1, foot), (view.Opacity, view.Foot));
        Assert.Equal(height, view.FootHeight, 0.01f);
        // Both are compared with the view and not with a fixed number, so the check also holds for
        // things that stay.
        Assert.Equal((view.Opacity, view.Opacity), (smoke.Shown, steam.Get<ParticleEmitter>().Shown));
    }

    [Theory, InlineData(2, 0), InlineData(5, 1)]
    public void What_has_made_room_does_not_come_back_while_he_is_a_step_or_two_from_going_behind_it_again(float aside, float opacity)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        var him = test.Put();
        test.Put(new VirtualCamera { Follow = him });
        var board = new View(new MeshBuilder().Block(2, 3, 0.2, Paint).Build("board")) { ShadesGround = true };
        test.Put(board).Position = new(0, 0, -1.5f);
        test.Run(1);
        // Without this check, a board that had not gone at all would pass the case that expects 1
        // at the end.
        Assert.Equal(0, board.Opacity);
        // The board is 2 wide and ends at x = 1, so he stands 2 or 5 beyond its edge: at x = 3 it
        // stays away, at x = 6 it comes back.
        him.Position = new(1 + aside, 0, 0);
        test.Run(5);
        Assert.Equal(opacity, board.Opacity);
    }

    [Fact]
    public void A_lamp_turns_to_glass_and_leaves_no_stub()
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put() });
        // Half a height of 0.3 around y = 0.5 spans 0.2 to 0.8, and the lamp's pole, which rises
        // from the ground at the same x, stands before it.
        test.Put(new InSight { HalfWidth = 0.3f, HalfHeight = 0.3f, Within = 6 }).Position = new(0, 0.5f, 0);
        var lamp = Thing("lamp");
        test.Put(lamp).Position = new(0, 0, -1);
        test.Run(1);
        // A range, because the lamp must be neither gone nor solid.
        Assert.InRange(lamp.Opacity, 0.1f, 0.5f);
        Assert.Equal(0, lamp.FootHeight);
    }

    [Fact]
    public void A_bin_keeps_its_lid_while_the_wall_behind_it_is_gone()
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put() });
        var wall = Thing("fence");
        test.Put(wall).Position = new(0, 0, -1.5f);
        var bin = test.Put(new View(new MeshBuilder().Block(0.8, 0.8, 0.8, Paint).Build("bin")) { ShadesGround = true });
        bin.Position = new(0, 0, -2);
        var lid = new View(new MeshBuilder().Block(0.8, 0.1, 0.8, Paint, z: -0.4).Build("lid"));
        // The lid's own position is -2 + 0.5 = -1.5, exactly that of the wall, while its mesh lies
        // at -1.9, over the bin. Judged by its position alone it would go with the wall.
        bin.AddChild("Lid", new(0, 0.8f, 0.5f)).Add(lid); // hinged where the wall is
        test.Run(1);
        Assert.Equal((0, 1), (wall.Opacity, lid.Opacity));
    }

    [Theory, InlineData(0.05f, 0), InlineData(0.5f, 1)]
    public void What_hangs_on_a_wall_goes_with_it(float before, float opacity)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put() });
        test.Put(Thing("house")).Position = new(0, 0, -1.5f);
        var shoe = new View(new MeshBuilder().Block(0.3, 0.3, 0.04, Paint, y: 1).Build("horseshoe")) { ShadesGround = true };
        // The wall is 0.2 deep around -1.5, so its face is at -1.4. A shoe 0.05 off it counts as
        // hanging there and goes; one that is 0.5 off stands free and stays.
        test.Put(shoe).Position = new(0, 0, -1.4f + before);
        test.Run(1);
        Assert.Equal(opacity, shoe.Opacity);
    }

    [Theory, InlineData("till below its sign", 1, 1), InlineData("till below its sign", 2.1f, 0)]
    public void Goods_stay_on_a_counter_that_stays(string name, float height, float opacity)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        test.Put(new VirtualCamera { Follow = test.Put() });
        test.Put(Thing(name)).Position = new(0, 0, -1.5f);
        var cup = new View(new MeshBuilder().Block(0.1, 0.2, 0.1, Paint).Build("cup"));
        // At a height of 1 the cup stands on the counter, which stays as the foot; at 2.1 it is up
        // beside the sign, which begins at 2 and goes. With x = 0.9 it keeps clear of the box,
        // which ends at 0.25, and of the post, which begins at 1.02.
        test.Put(cup).Position = new(0.9f, height, -1.5f);
        test.Run(1);
        Assert.Equal(opacity, cup.Opacity);
    }

    /// <summary>
    /// The heights are the tops of the two shapes: the sign begins at 2 and is 2 high, and the
    /// haystack's outline closes at 2.2.
    /// </summary>
    [Theory, InlineData("till below its sign", 4, true), InlineData("haystack", 2.2f, false)] // which sinks
    public void Goods_are_seen_as_far_as_what_they_lie_on(string name, float height, bool areSeen)
    {
        using var test = new TestWorld();
        test.Put(new Camera(), new CameraBrain(), new SeeThrough());
        var him = test.Put();
        test.Put(new VirtualCamera { Follow = him });
        test.Put(Thing(name)).Position = new(0, 0, -1.5f);
        var cup = new View(new MeshBuilder().Block(0.1, 0.2, 0.1, Paint).Build("cup"));
        test.Put(cup).Position = new(0, height, -1.5f);
        test.Run(1);
        // The opacity is 0 in both cases, so IsVeil is what tells a cup that can still be seen
        // from one that cannot.
        Assert.Equal((0, areSeen), (cup.Opacity, cup.IsVeil));
        // He has now passed the shape, which no longer hides him, so the cup must be whole again
        // and no veil.
        him.Position = new(0, 0, -20);
        test.Run(5);
        Assert.Equal((1, false), (cup.Opacity, cup.IsVeil)); // whoever buys it sees it go
    }

    [Fact]
    public void A_till_that_goes_for_good_leaves_no_counter_that_vanishes_at_last()
    {
        using var test = new TestWorld();
        var view = Thing("till below its sign");
        var till = test.Put(view);
        till.FadeAway(seconds: 1);
        test.Run(0.5f);
        // Halfway through the fade the foot must be gone already, or the counter would stand solid
        // until the end and then vanish at once.
        Assert.Equal(Foot.None, view.Foot);
        test.Run(1);
        // By now 1.5 seconds have passed and the fade of 1 second is over. Making the object
        // active again must bring back both opacity and foot.
        till.Active = true; // somebody builds it again
        Assert.Equal((1, Foot.Table), (view.Opacity, view.Foot));
    }
}
