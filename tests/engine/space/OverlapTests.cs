/// <summary>
/// Puts triggers into a small world, steps it and checks whom they touch and what their Begun and
/// Ended events tell. Changes between steps are only noticed when the world steps, so each test
/// changes something, steps and then compares. The first test is driven by a little script of deeds
/// and sorts what it hears with OrderOfSides.
/// </summary>
public class OverlapTests
{
    private static readonly Shape Small = Shape.Box(1, 1, 1);

    /// <summary>What happens to a visitor at a door, step by step, and what both hear of it.</summary>
    [Theory]
    [InlineData("in stay out stay", "door+ visitor+ | | door- visitor- |")]
    [InlineData("in off stay on", "door+ visitor+ | door- visitor- | | door+ visitor+")]
    [InlineData("in off,on stay", "door+ visitor+ | door- visitor- door+ visitor+ |")]
    [InlineData("in out,in stay", "door+ visitor+ | |")]
    [InlineData("in destroy stay", "door+ visitor+ | | door- visitor-")]
    [InlineData("off,in stay on", "| | door+ visitor+")]
    [InlineData("in disable enable", "door+ visitor+ | door- visitor- | door+ visitor+")]
    [InlineData("in shrink grow", "door+ visitor+ | door- visitor- | door+ visitor+")]
    public void Both_sides_hear_once_of_each_begin_and_end(string steps, string heard)
    {
        using var test = new TestWorld();
        var door = new Trigger { Shape = Small };
        var visitor = new Trigger { Shape = Small };
        test.Put(door);
        var one = test.Put(visitor);
        one.Position = new(9, 0, 0);
        List<string> told = [];
        door.Begun += _ => told.Add("door+");
        door.Ended += _ => told.Add("door-");
        visitor.Begun += _ => told.Add("visitor+");
        visitor.Ended += _ => told.Add("visitor-");
        // What is told here is not cleared, so a report made before the visitor comes in would
        // spoil the first group.
        test.Step(1, 0.02f);

        List<string> all = [];
        foreach (var step in steps.Split(' '))
        {
            // Deeds joined by a comma share one step. "out,in" therefore goes unnoticed, while
            // "off,on" still gives an end and a new begin.
            foreach (var deed in step.Split(',')) Do(deed);
            test.Step(1, 0.02f);
            // Sorted, so that it does not matter which of the two sides is told first.
            all.Add(string.Join(' ', told.Order(OrderOfSides.Instance)));
            told.Clear();
        }
        Assert.Equal(heard.Replace(" ", ""), string.Join('|', all).Replace(" ", ""));

        void Do(string deed)
        {
            if (deed == "in") one.Position = new(0.5f, 0, 0);
            if (deed == "out") one.Position = new(9, 0, 0);
            if (deed is "on" or "off") one.Active = deed == "on";
            if (deed is "enable" or "disable") visitor.Enabled = deed == "enable";
            if (deed is "shrink" or "grow") one.LocalScale = new(deed == "grow" ? 1 : 0);
            // The step right after this still reports nothing; both ends are heard one step later.
            if (deed == "destroy") one.Destroy();
        }
    }

    [Fact]
    public void Whoever_leaves_inside_a_report_is_still_missed_by_the_others()
    {
        using var test = new TestWorld();
        List<string> told = [];
        Trigger[] all = [new() { Shape = Small }, new() { Shape = Small }, new() { Shape = Small }];
        for (var i = 0; i < all.Length; i++)
        {
            // The handlers keep the variable, not its value. Without this copy they would share i
            // and give 3 as their number.
            var number = i;
            var one = all[i];
            test.Put(one);
            one.Begun += other => told.Add($"{number}+{Array.IndexOf(all, other)}");
            one.Ended += other => told.Add($"{number}-{Array.IndexOf(all, other)}");
        }
        // Added after the recording handler, so "0+1" is noted before 0 switches itself off. Its
        // partner still hears "1+0" and both hear the end, but 0 and 2 never begin.
        all[0].Begun += other => all[0].Enabled = false;
        test.Step(3, 0.02f);
        Assert.Equal(["0+1", "1+0", "1+2", "2+1", "0-1", "1-0"], told);
    }

    [Theory]
    [InlineData("box", "box", 0, 0.99f, true)]
    [InlineData("box", "box", 0, 1.01f, false)]
    [InlineData("box", "box", 45, 1.2f, true)] // its corner reaches further
    [InlineData("box", "box", 45, 1.22f, false)]
    [InlineData("box", "cylinder", 0, 0.99f, true)]
    [InlineData("box", "cylinder", 45, 1.22f, false)]
    [InlineData("cylinder", "sphere", 0, 0.99f, true)]
    [InlineData("sphere", "sphere", 0, 1.01f, false)]
    [InlineData("sphere", "box", 0, 0.99f, true)]
    public void Shapes_overlap_where_they_touch(string first, string second, float yaw, float distance, bool expected)
    {
        using var test = new TestWorld();
        var one = new Trigger { Shape = Named(first) };
        test.Put(one).Yaw = yaw;
        test.Put(new Trigger { Shape = Named(second) }).Position = new(distance, 0, 0);
        test.Step(1, 0.02f);
        Assert.Equal(expected, one.Touching.Count > 0);

        // Each shape reaches 0.5 to the side, so two of them meet at a distance of 1. A box turned
        // by 45 degrees reaches 0.707 with its corner, which makes it 1.207, between the rows with
        // 1.2 and 1.22.
        static Shape Named(string name) => name switch
        {
            "box" => Shape.Box(Vector3.One),
            "sphere" => Shape.Sphere(0.5f),
            _ => Shape.Cylinder(0.5f, 1, Vector3.Zero),
        };
    }

    [Fact]
    public void Only_layers_that_know_each_other_meet()
    {
        using var test = new TestWorld();
        var (guests, riders) = (Layers.First, Layers.First << 1);
        var pile = new Trigger { Mask = riders };
        // All stand on one spot, so only layers decide. The pile does not look for guests, and the
        // first rider does not look for the pile; one side's refusal is enough to keep them apart.
        test.Put(pile);
        test.Put(new Trigger { Layer = guests });
        test.Put(new Trigger { Layer = riders, Mask = guests });
        test.Step(1, 0.02f);
        Assert.Empty(pile.Touching);
        test.Put(new Trigger { Layer = riders });
        test.Step(1, 0.02f);
        Assert.Single(pile.Touching);
    }

    private sealed class OrderOfSides : IComparer<string>
    {
        public static readonly OrderOfSides Instance = new();

        /// <summary>
        /// False sorts before true, so ends come before begins, then names go by ordinal: door-,
        /// visitor-, door+, visitor+. Every text must have at least one character.
        /// </summary>
        public int Compare(string? one, string? other) =>
            (one![^1] == '+').CompareTo(other![^1] == '+') is var order && order != 0 ? order : string.CompareOrdinal(one, other);
    }
}
