/// <summary>
/// Checks how trigger areas and doors react to guests who come, stop, leave or vanish. The two
/// story tests play a row of short acts on a new area, let the world run after each, and write down
/// + and - as the area raises its events. Area and trigger sit at the origin, so a guest comes in
/// by being put there and leaves by being put at Visitor.Away. The others check which kinds of
/// guest a mask lets in, and how a door moves and when it closes.
/// </summary>
public class AreaTests
{
    /// <summary>What an area tells: + begins, - ends. A walker comes (c), walks on (w), stands (s), leaves (l), is switched off (o) or on (i).</summary>
    [Theory]
    [InlineData(InteractionType.InteractWhenTriggered, "c", "+")]
    [InlineData(InteractionType.InteractWhenTriggered, "c l", "+-")]
    [InlineData(InteractionType.InteractWhenStopped, "c s", "+")]
    [InlineData(InteractionType.InteractWhenStopped, "w c l", "-")]
    [InlineData(InteractionType.InteractWhenStopped, "w c s w l", "+-")]
    [InlineData(InteractionType.InteractWhileStay, "w c s w s l", "+-+-")]
    [InlineData(InteractionType.InteractWhenTriggered, "c o", "+-")]
    [InlineData(InteractionType.InteractWhenTriggered, "c o i l", "+-+-")]
    [InlineData(InteractionType.InteractWhenTriggered, "c h", "+-")]
    [InlineData(InteractionType.InteractWhenTriggered, "c h v", "+-+")]
    public void An_area_begins_and_ends_with_each_guest(InteractionType type, string story, string told)
    {
        using var test = new TestWorld();
        var area = Put(test, type);
        var heard = "";
        area.OnAreaEnter += _ => heard += "+";
        area.OnAreaExit += _ => heard += "-";
        var walker = Visitor.Put(test);
        foreach (var act in story.Split(' '))
        {
            switch (act)
            {
                // Moving or standing matters only to some types. InteractWhenStopped begins once
                // the guest stands and ends only when he leaves, while InteractWhileStay also ends
                // when he walks on. One who passes through without a stop still gives an end
                // without a beginning.
                case "c": walker.Object.Position = default; break;
                case "l": walker.Object.Position = Visitor.Away; break;
                case "w": walker.IsMoving = true; break;
                case "s": walker.IsMoving = false; break;
                case "o": walker.Object.Active = false; break;
                case "i": walker.Object.Active = true; break;
                // Hiding the area ends the visit though the guest is still in it, and showing it
                // again begins a new one.
                case "h": area.Hide(); break;
                case "v": area.Show(); break;
            }
            test.Run(0.5f);
        }
        Assert.Equal(told, heard);
        // The area has somebody inside just when the last thing told was a beginning.
        Assert.Equal(told.EndsWith('+'), area.IsEntityInside);
    }

    /// <summary>Where he (r) and his horse (h) go in (+) and out (-), and where he gets off (o).</summary>
    [Theory]
    [InlineData("h+ r+ r- h-", "+-")]
    [InlineData("h+ r+ h- r-", "+-")]
    [InlineData("r+ h+ o r-", "+-")]
    [InlineData("h+ o", "+-")]
    public void A_rider_is_one_guest_with_his_horse(string story, string told)
    {
        using var test = new TestWorld();
        var area = Put(test, InteractionType.InteractWhenStopped);
        var heard = "";
        area.OnAreaEnter += _ => heard += "+";
        area.OnAreaExit += _ => heard += "-";
        var rider = Visitor.Put(test);
        var horse = test.Put(new Trigger { Shape = Shape.Cylinder(1, 2) });
        horse.Position = Visitor.Away;
        // Ties the trigger of the horse to the rider, so that the area takes both for one guest:
        // it begins with the first of them to come in and ends with the last to go.
        rider.Interactor.LetCarry(horse.Get<Trigger>());
        foreach (var act in story.Split(' '))
        {
            // Getting off switches the trigger of the horse off. With the rider inside himself the
            // visit goes on, but when only the horse was inside, it ends.
            if (act == "o") horse.Get<Trigger>().Enabled = false;
            else (act[0] == 'r' ? rider.Object : horse).Position = act[1] == '+' ? default : Visitor.Away;
            test.Run(0.1f);
            // Checked after each act, so a second beginning or an early end shows where it
            // happens.
            Assert.Equal(heard == "+", area.IsEntityInside);
        }
        Assert.Equal(told, heard);
    }

    /// <summary>
    /// A guest with two kinds needs both in the mask. One with no kind at all passes even an empty
    /// mask, since nothing in him lies beyond it.
    /// </summary>
    [Theory]
    [InlineData(InteractionEntityType.All, InteractionEntityType.Player, true)]
    [InlineData(InteractionEntityType.Assistant, InteractionEntityType.Assistant | InteractionEntityType.CollectAssistant, false)]
    [InlineData(InteractionEntityType.None, InteractionEntityType.Player, false)]
    [InlineData(InteractionEntityType.None, InteractionEntityType.None, true)]
    public void A_mask_admits_whoever_has_no_kind_beyond_it(InteractionEntityType mask, InteractionEntityType kind, bool isAdmitted) =>
        Assert.Equal(isAdmitted, mask.Admits(kind));

    [Fact]
    public void A_door_stays_open_until_the_last_one_has_passed()
    {
        using var test = new TestWorld();
        var leaf = new SceneObject("Leaf");
        // The position is relative, so open means 2 along X from where the leaf hangs.
        var door = new MoveDoor { Targets = [leaf], Position = new(new(2, 0, 0), IsRelative: true) };
        var gate = test.Put(
            door,
            new Trigger { Shape = Shape.Box(2, 2, 2) },
            new DoorsInteractable { InteractionEntityType = InteractionEntityType.All, Doors = [door] });
        gate.Add(leaf);
        var (first, second) = (Visitor.Put(test), Visitor.Put(test));
        first.Object.Position = default;
        test.Run(0.1f);
        second.Object.Position = default;
        test.Run(0.5f);
        Assert.Equal(2, leaf.LocalPosition.X, 3);
        // One guest has left, but the second is still inside, so the leaf must stay at 2.
        first.Object.Position = Visitor.Away;
        test.Run(0.5f);
        Assert.Equal(2, leaf.LocalPosition.X, 3);
        second.Object.Destroy(); // whoever vanishes has left as well
        test.Run(0.2f);
        // The door has been closing for up to 0.2 s. Interact is called directly, as the first
        // visitor is still away, and has to turn the leaf round to fully open.
        gate.Get<DoorsInteractable>().Interact(first); // comes back while it closes
        test.Run(0.5f);
        Assert.Equal(2, leaf.LocalPosition.X, 3);
    }

    [Fact]
    public void A_gate_swings_the_long_way_that_it_is_told_and_back_the_same()
    {
        using var test = new TestWorld();
        var leaf = test.Put();
        // Linear over 3 s, this makes 90 degrees a second. The short way to the same end would be
        // 90 degrees backwards, and only the sideways look after one second tells them apart.
        var swing = new MoveAnimationPreset(new(0, 270, 0)) { RotateMode = RotateMode.BeyondFullTurn, OpenEase = Ease.Linear, CloseEase = Ease.Linear };
        var door = test.Put(new MoveDoor { Targets = [leaf], Rotation = swing, Scale = new(new(0.5f)), OpenTime = 3, CloseTime = 3 }).Get<MoveDoor>();
        door.Open(Visitor.Put(test));
        Assert.Equal((1, 1), After(1));
        // At 270 degrees the leaf looks the other way and has shrunk to half.
        Assert.Equal((-1, 0.5f), After(2));
        door.Close();
        // Two seconds back from 270 is 90 again, so it closes along the way it came.
        Assert.Equal(1, After(2).Side);
        Assert.Equal((0, 1), After(1));

        (float Side, float Size) After(float seconds)
        {
            test.Run(seconds);
            // The size is rounded up to the next half: 0.83 gives 1 and only 0.5 gives 0.5. That
            // tells a finished change from one under way, whatever the ease of the scale.
            return (MathF.Round(leaf.Forward.X), MathF.Ceiling(MathF.Round(leaf.LocalScale.X, 2) * 2) / 2);
        }
    }

    /// <summary>
    /// Returns the area so that a test can listen to it. The trigger reaches 1 to each side of the
    /// origin, and only players are let in.
    /// </summary>
    private static InteractableArea Put(TestWorld test, InteractionType type)
    {
        var area = new InteractableArea { InteractionType = type, InteractionEntityType = InteractionEntityType.Player };
        test.Put(new Trigger { Shape = Shape.Box(2, 2, 2) }, area);
        return area;
    }
}
