/// <summary>
/// Checks who is told of things that enter and leave a trigger, and what an EventHolder tells those
/// who come late. GrabItemDetector and SimpleTrigger sit on one object with a Trigger and watch the
/// same bushes, so their counts can be compared. Both tests write what they hear into a string,
/// which makes the order of the notices part of the check.
/// </summary>
public class TriggerTests
{
    [Fact]
    public void A_trigger_knows_what_is_inside_until_it_is_switched_off()
    {
        using var test = new TestWorld();
        var inside = new GrabItemDetector();
        var simple = new SimpleTrigger<Bush>();
        var heard = "";
        test.Put(new Trigger { Shape = Shape.Box(2, 2, 2) }, inside, simple);
        inside.ItemEntered += item => heard += "+" + item.Transform.Name;
        inside.ItemExited += item => heard += "-" + item.Transform.Name;
        var passed = 0;
        // Subscribed to both and then freed from the exit alone, so the count grows with entries
        // only and is still 3 after the hay has left.
        simple.Subscribe(Count, TriggerEventType.Enter | TriggerEventType.Exit);
        simple.UnsubscribeOnExit(Count);

        var (hay, _, stone) = (Put("hay"), Put("oats"), Put("stone"));
        // Ignored by the detector only: it counts 2 where the simple trigger counts 3.
        inside.AddItemToIgnore(stone.Get<Bush>());
        test.Run(0.1f);
        Assert.Equal(("+hay+oats", 2, 3), (heard, inside.EnteredItemsCount, passed));

        hay.Position = Visitor.Away;
        test.Run(0.1f);
        Assert.True(inside.HasOnlyOneEnteredItem);
        // The oats have not moved, yet they are reported as gone, so that a listener is not left
        // believing in them.
        inside.DisableLogic();
        test.Run(0.1f);
        Assert.Equal(("+hay+oats-hay-oats", false, 3), (heard, inside.HasEnteredItemsInside, passed));

        void Count(Bush bush) => passed++;

        SceneObject Put(string name)
        {
            var bush = test.Put(new Trigger(), new Bush());
            bush.Name = name;
            return bush;
        }
    }

    [Fact]
    public void Who_listens_late_can_still_hear_the_last_value()
    {
        var channel = new EventHolder<int>();
        var heard = "";
        // No value has been called yet, so instantNotify has nothing to repeat; the first thing a
        // hears is 1.
        channel.AddListener(value => heard += $"a{value} ", instantNotify: true);
        channel.CallEvent(1);
        // Hears the 1 at once, though it was called before. The next listener does not ask for
        // that and starts with 2.
        channel.AddListener(value => heard += $"b{value} ", instantNotify: true);
        channel.AddListener(value => heard += $"c{value} ");
        channel.CallEvent(2);
        Assert.Equal("a1 b1 a2 b2 c2 ", heard);
    }

    private sealed class Bush : Component, IInteractableItem
    {
        public SceneObject Transform => Object;
        public bool IsInteractable => true;
    }
}
