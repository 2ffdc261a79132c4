/*
 * Tests BodyPartsBuilderTool, which hangs the parts of a figure on movable joints. The constructor
 * lays out a box of 400 by 400 under a canvas, builds the figure and steps once, so that positions
 * in the window can be read. The tests then move joints in the selected part's own units and
 * compare the picture in window units.
 */
using GameCore.UI.BodyPartsBuilder;

public sealed class FigureTests : IDisposable
{
    private readonly TestWorld _test = new();
    /// <summary>
    /// The null entry must be skipped, and Tail has neither picture nor size: three parts come out
    /// of four entries.
    /// </summary>
    private readonly BodyPartsBuilderTool _tool = new() { Parts = [new("Head", null, 100, 200), null, new("LeftArm", null, 50, 80), new("Tail")] };
    private readonly SceneObject _figure;

    public FigureTests()
    {
        _figure = Tree.Box(new SceneObject("tool").With(_tool)).Size(400, 400).At(0.2f, 0.7f);
        _figure.Rectangle.Pivot = Vector2.Zero;
        _test.World.Lasting.Add(Tree.Box(_figure).With(new Canvas()));
        _tool.Build();
        _test.Step();
    }

    public void Dispose() => _test.Dispose();

    [Theory]
    [InlineData("Head", 0, -100)]
    [InlineData("LeftArm", 15, 40)]
    [InlineData("Tail", 0, 0)]
    public void A_part_hangs_at_its_joint(string name, float x, float y)
    {
        var part = _tool.FindReference(name)!;
        AssertNear(new(x, y), part.PivotRoot.Position);
        // The joint sits off the middle, yet the picture does not move with it. For Head, 200
        // high, the joint is 100 away and the picture stays centred on the figure.
        AssertNear(_figure.Rectangle.OnWindow.Middle, part.ImageRect.OnWindow.Middle);
    }

    [Fact]
    public void However_its_joint_is_moved_a_turned_part_stays_where_it_is()
    {
        // The assignment also selects the head, on which the calls without a name work.
        var head = _tool.FindReference(_tool.SelectedPart = "Head")!;
        // Turned by 30 degrees, a joint can be moved without shifting the picture only if the turn
        // is taken into account.
        head.PivotRoot.Object.Turn(30);
        var seen = head.ImageRect.OnWindow.Middle;
        _tool.SetPivotPosition("Head", new(12, 30));
        _tool.CopyPivot();
        _tool.MirrorPivot();
        AssertNear(new(-12, 30), head.PivotRoot.Position);
        _tool.CenterPivot();
        _tool.PastePivot();
        // The head is 100 wide and reaches 50 to each side, so a click at 51 misses. The pasted
        // joint (12, 30) stays, and no click is remembered.
        _tool.ApplyPivotFromClick(head.ImageRect.ToWindow(new(51, 0)));
        Assert.Equal((new(12, 30), null), (_tool.GetPreset("Head")!.PivotLocalPosition, _tool.LastClick));

        var cheek = head.ImageRect.ToWindow(new(40, -20));
        _tool.ApplyPivotFromClick(cheek);
        AssertNear(cheek, head.PivotRoot.ToWindow(default));
        AssertNear(seen, head.ImageRect.OnWindow.Middle);
    }

    [Fact]
    public void One_figure_is_left_when_the_tool_has_gone()
    {
        // The constructor has already built once. Building twice more must replace the figure, not
        // add to it, and the joints must outlive the tool.
        _tool.Build();
        _tool.Rebuild();
        _tool.FinalizeAndRemove();
        _test.Step();
        Assert.Equal(["Head (PIVOD)", "LeftArm (PIVOD)", "Tail (PIVOD)"], _figure.Children.Select(child => child.Name));
    }

    private static void AssertNear(Vector2 expected, Vector2 found) => Assert.True(Vector2.Distance(expected, found) < 0.01f, $"{found} is not {expected}");
}
