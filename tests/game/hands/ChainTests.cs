/// <summary>
/// Checks that an InteractionChain runs its steps one after another, stops cleanly and can start
/// again from the first step. Step writes its number to a shared list when it begins and "broken"
/// with its number when it is interrupted, so each test can compare the whole course as one line of
/// text. Holds puts a chain inside a condition, and the area test uses a real waiting step with a
/// visitor who comes and goes.
/// </summary>
public class ChainTests
{
    /// <summary>Each letter is a step: a completes at once, l later, d twice. Digits in the story complete that step, ! breaks the chain off.</summary>
    [Theory]
    [InlineData("", "", "done")]
    [InlineData("aaa", "", "1 2 3 done")]
    [InlineData("lal", "1 3", "1 2 3 done")]
    [InlineData("dl", "", "1 2")]
    [InlineData("lll", "1 !", "1 2 broken2")]
    [InlineData("lll", "! 1", "1 broken1")]
    [InlineData("all", "2 ! >", "1 2 3 broken3 1 2")]
    [InlineData("ll", "> 1", "1 2")]
    public void A_chain_runs_its_steps_and_can_be_broken_off_anywhere(string steps, string story, string told)
    {
        using var test = new TestWorld();
        List<string> heard = [];
        Step[] all = [.. steps.Select((kind, i) => new Step(kind, i + 1, heard))];
        test.Put(all);
        var chain = new InteractionChain(all);
        chain.OnCompleted += () => heard.Add("done");
        chain.StartExecution();
        // Steps are numbered from 1. In "all" with "2 ! >", step 1 completes itself, 2 is
        // completed by the story, 3 is broken off, and the new start runs 1 again and waits at 2.
        // In "dl" the second completion of step 1 must not count for step 2, so "done" never
        // comes.
        foreach (var act in story.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (act == "!") chain.StopExecution();
            else if (act == ">") chain.StartExecution();
            else all[int.Parse(act) - 1].CompleteInteraction();
        }
        Assert.Equal(told, string.Join(' ', heard));
    }

    [Fact]
    public void Breaking_off_a_condition_breaks_off_what_it_runs()
    {
        using var test = new TestWorld();
        List<string> heard = [];
        Step inner = new('l', 1, heard), last = new('a', 2, heard);
        var condition = new Holds { TrueChain = new(inner) };
        test.Put(inner, last, condition);
        var chain = new InteractionChain(condition, last);
        chain.StartExecution();
        chain.StopExecution();
        // A completion that comes after the break must be ignored; otherwise step 2 would be heard
        // here.
        inner.CompleteInteraction();
        Assert.Equal("1 broken1", string.Join(' ', heard));
        // After a break the condition begins its inner chain afresh, and only when that is through
        // does the outer chain go on to the last step.
        chain.StartExecution();
        inner.CompleteInteraction();
        Assert.Equal("1 broken1 1 2", string.Join(' ', heard));
    }

    [Fact]
    public void Work_in_an_area_begins_again_for_whoever_comes_back()
    {
        using var test = new TestWorld();
        var area = new InteractableArea { InteractionEntityType = InteractionEntityType.All };
        test.Put(new Trigger { Shape = Shape.Box(2, 2, 2) }, area);
        var work = new WaitTimeInAreaInteractionBehavior { Time = 2, InteractableArea = area };
        test.Put(work);
        var chain = new InteractionChain(work);
        var isDone = false;
        chain.OnCompleted += () => isDone = true;
        chain.Initialize(null!);
        chain.StartExecution();
        var worker = Visitor.Put(test);
        // The visitor is inside for 3 seconds in all, more than the 2 needed, but leaving throws
        // the first 1.5 away. Only the last second, after 1.5 without a break, finishes the work.
        foreach (var (place, seconds) in ((Vector3, float)[])[(default, 1.5f), (Visitor.Away, 0.5f), (default, 1.5f)])
        {
            worker.Object.Position = place;
            test.Run(seconds);
            Assert.False(isDone);
        }
        test.Run(1);
        Assert.True(isDone);
        Assert.False(area.Object.Active);
    }

    private sealed class Step(char kind, int number, List<string> heard) : InteractionBehaviorBase
    {
        public override void StartInteraction()
        {
            // Written before completing, because CompleteInteraction starts the next step within
            // the same call and the numbers would otherwise come in the wrong order.
            heard.Add($"{number}");
            if (kind != 'l') CompleteInteraction();
            // Only kind d gets here after already completing once, which tries whether the chain
            // takes one step for two.
            if (kind == 'd') CompleteInteraction();
        }

        public override void InterruptInteraction() => heard.Add($"broken{number}");
    }

    /// <summary>
    /// The condition is met each time, so the chain under TrueChain is the one that runs.
    /// </summary>
    private sealed class Holds : ConditionBaseInteractionBehavior
    {
        public override bool AssertCondition() => true;
    }
}
