/// <summary>Steps that choose between two chains.</summary>
public class BranchTests
{
    [Theory]
    [InlineData("coin", true)]
    [InlineData("word", false)]
    [InlineData("kind", true)]
    [InlineData("not drawn yet", false)]
    [InlineData("any place free", true)]
    [InlineData("all places free", false)]
    [InlineData("closed place", false)]
    [InlineData("any built", true)]
    [InlineData("all built", false)]
    [InlineData("built higher", false)]
    public void One_branch_runs_and_is_broken_off_with_its_chain(string name, bool holds)
    {
        using var shop = new Workshop();
        // Each branch waits a second, which keeps the chosen one running long enough to be seen,
        // stopped and disposed of halfway.
        InteractionChain yes = new(shop.Put(new DelayInteractionBehavior { Delay = 1 })), no = new(shop.Put(new DelayInteractionBehavior { Delay = 1 }));
        var chain = shop.Chain([.. Steps(name, shop, yes, no).Select(step => shop.Put(step))]);
        chain.StartExecution();
        // The choice falls within StartExecution itself, before any frame has run, and starts
        // exactly one of the two.
        Assert.Equal((holds, !holds), (yes.IsRunning, no.IsRunning));
        chain.StopExecution();
        Assert.False(yes.IsRunning || no.IsRunning);
        chain.StartExecution();
        // 1.5 s outlasts the branch's delay of 1 s, so this run completes, while the stopped one
        // before it has added nothing to the count.
        shop.Run(1.5f);
        Assert.Equal(1, shop.Completed);
        chain.StartExecution();
        // Disposed of in mid-delay, the chain must not complete later, so the count stays at 1.
        chain.Dispose();
        shop.Run(1.5f);
        Assert.Equal(1, shop.Completed);
    }

    private static InteractionBehaviorBase[] Steps(string name, Workshop shop, InteractionChain yes, InteractionChain no)
    {
        var apple = new ItemDataWeightedEntry { Value = new() { UniqueID = "apple" } };
        // A single entry makes the draw certain, so the outcome does not hang on chance.
        var coin = new GenerateBoolWeightedEntryInteractionBehavior { Generator = new() { GenerationItems = [new(new() { Value = true }, 1)] } };
        var kind = new GenerateItemDataWeightedEntryInteractionBehavior { Generator = new() { GenerationItems = [new(apple, 1)] } };
        // The rule sets the weight of sun to 0, which leaves rain as the word drawn; sunny expects
        // sun and so takes the false chain.
        var word = new GenerateStringWeightedEntryInteractionBehavior
        {
            Generator = new()
            {
                GenerationItems = [new(new() { Value = "sun" }, 1), new(new() { Value = "rain" }, 1)],
                GenerationRules = [new(new() { Value = "sun" }, 0, WeightGenerationRuleType.Set)],
            },
        };
        var heads = new IfMatchGeneratedBoolWeightedEntryInteractionBehavior
        {
            EntrySource = coin, ExpectedEntry = new() { Value = true }, TrueChain = yes, FalseChain = no,
        };
        var sunny = new IfMatchGeneratedStringWeightedEntryInteractionBehavior
        {
            EntrySource = word, ExpectedEntry = new() { Value = "sun" }, TrueChain = yes, FalseChain = no,
        };
        var fruit = new IfMatchGeneratedItemDataWeightedEntryInteractionBehavior
        {
            EntrySource = kind, ExpectedEntry = apple, TrueChain = yes, FalseChain = no,
        };
        // In "not drawn yet" heads runs before coin has drawn, so there is nothing to match and
        // the false chain runs. Of the two places, the one without slots has no room and the other
        // has, so Or holds and And does not. A closed place does not count as free even with an
        // empty slot.
        return name switch
        {
            "coin" => [coin, heads],
            "word" => [word, sunny],
            "kind" => [kind, fruit],
            "not drawn yet" => [heads, coin],
            "any place free" => [Free(ConditionOperator.Or, Place(slots: 0), Place(slots: 1))],
            "all places free" => [Free(ConditionOperator.And, Place(slots: 0), Place(slots: 1))],
            "closed place" => [Free(ConditionOperator.Or, Place(slots: 1, isOpen: false))],
            "any built" => [Built(ConditionOperator.Or, level: 1)],
            "all built" => [Built(ConditionOperator.And, level: 0)],
            "built higher" => [Built(ConditionOperator.Or, level: 2)],
            _ => throw new ArgumentException(name),
        };

        InteractionBehaviorBase Free(ConditionOperator how, params ActorInteractablePlace[] places) =>
            new IfFreeActorInteractablePlaceInteractionBehavior { ConditionOperator = how, InteractablePlaces = places, TrueChain = yes, FalseChain = no };

        InteractionBehaviorBase Built(ConditionOperator how, int level)
        {
            // Only stand is built. That satisfies Or at level 1 but not at level 2, and And fails
            // even at level 0 because site is not built at all.
            TestBuilder site = new(), stand = new();
            stand.Build();
            return new IfPlacedPlaceBuilderInteractionBehavior
            {
                ConditionOperator = how, PlaceBuilders = [site, stand], RequiredLevel = level, TrueChain = yes, FalseChain = no,
            };
        }

        ActorInteractablePlace Place(int slots, bool isOpen = true)
        {
            var queue = new SceneObject("Queue");
            for (var i = 0; i < slots; i++) queue.AddChild("Slot").Add(new ActorSlot());
            var place = queue.Add(new ActorInteractablePlace { ActorHolder = queue.Add(new ActorHolder()), Enabled = isOpen });
            shop.Thing().Add(queue);
            return place;
        }
    }
}
