/// <summary>
/// Tests ToolInteractionBehavior, the step at the head of a chain that lets a place break down and
/// holds the chain up until somebody with the right tool has stayed for 2 s. Starting the chain
/// counts as a use; enough uses break the place, provided RequiredPlace is built, and BreakDown
/// breaks it directly. Build makes the step and its chain, and Break returns them already broken,
/// with the chain waiting.
/// </summary>
public class RepairTests
{
    private static readonly ItemData Wrench = new() { UniqueID = "wrench" }, Soap = new() { UniqueID = "soap" };
    private static readonly AudioData Ratchet = new() { Loop = true };

    [Theory]
    [InlineData(false, 3, 3, 0)]
    [InlineData(true, 3, 0, 3)]
    [InlineData(true, 3, 3, 1)]
    [InlineData(true, 1, 0, 1)]
    public void A_place_breaks_at_its_use_once_tools_can_be_had(bool hasBench, int frequency, int awake, int breaksAt)
    {
        using var shop = new Workshop();
        var (repair, chain) = Build(shop, frequency, awake);
        if (hasBench) repair.RequiredPlace!.Build();
        var uses = 0;
        // Uses set in advance by awake are added: with frequency 3, awake 0 breaks at the third
        // use and awake 3 at the first. Without the bench all 10 uses pass, and an expected 0
        // means never.
        for (; uses < 10 && !repair.IsBroken; uses++) chain.StartExecution();
        Assert.Equal(breaksAt, repair.IsBroken ? uses : 0);
    }

    [Fact]
    public void Of_places_that_break_alone_none_does_while_another_is_broken()
    {
        using var shop = new Workshop();
        var (one, _) = Build(shop, frequency: 3, awake: 0);
        var (other, chain) = Build(shop, frequency: 3, awake: 0);
        other.RequiredPlace!.Build();
        one.BreakDown();
        // The third guest would break it, but it is spared because one is broken; counting then
        // begins anew, so guests four and five are only its first and second.
        for (var guest = 0; guest < 5; guest++) chain.StartExecution();
        Assert.False(other.IsBroken);
        shop.Enter(shop.Somebody(Wrench), 3);
        Assert.False(one.IsBroken);
        chain.StartExecution(); // its third since it was spared
        Assert.True(other.IsBroken);
    }

    [Fact]
    public void Whoever_stays_with_a_tool_mends_it_and_uses_up_one()
    {
        using var shop = new Workshop();
        var (repair, chain) = Break(shop);
        var idler = shop.Somebody(Soap);
        var rider = shop.Somebody(Wrench);
        var helper = shop.Somebody(Soap, Wrench, Wrench);
        var repairs = 0;
        repair.OnWorkDone += () => repairs++;
        shop.Enter(idler, 3);
        shop.Enter(rider, 0.5f);
        shop.Enter(helper, 0.5f);
        // The rider leaves after 1 s of the 2 needed and helper begins from the start: 1.5 s later
        // the place is still broken, which it would not be if the rider's time counted.
        shop.Leave(rider, andWait: 1.5f);
        Assert.Equal((true, helper, 1), (repair.IsBroken, repair.Worker, shop.Sounds.Count(Ratchet)));
        shop.Run(1);
        Assert.Equal((false, false, 0), (repair.IsBroken, repair.Effects[0].IsEmitting, shop.Sounds.Count(Ratchet)));
        Assert.Equal((1, 1, 1), (rider.ItemHolder.GetItemsCount(), helper.ItemHolder.GetItemCount("wrench"), helper.ItemHolder.GetItemCount("soap")));
        chain.StartExecution();
        Assert.Equal((2, 1), (shop.Completed, repairs));
    }

    [Fact]
    public void A_repair_whose_tool_is_gone_does_not_count_and_one_that_is_broken_off_leaves_nothing()
    {
        using var shop = new Workshop();
        var (repair, chain) = Break(shop);
        var rider = shop.Somebody(Wrench);
        shop.Enter(rider, 1);
        // Without his tool the rider's work lapses: 5 s would be more than enough, yet the place
        // stays broken and the sound has stopped.
        rider.ItemHolder.RemoveAll();
        shop.Run(5);
        Assert.Equal((true, 0), (repair.IsBroken, shop.Sounds.Count(Ratchet)));

        shop.Enter(shop.Somebody(Wrench), 1);
        // Stopping the chain whose use broke the place also clears the breakdown, its effect and
        // its sound, without completing.
        chain.StopExecution();
        shop.Run(5);
        Assert.Equal((false, false, 0, 0), (repair.IsBroken, repair.Effects[0].IsEmitting, shop.Sounds.Count(Ratchet), shop.Completed));
    }

    [Fact]
    public void What_is_said_to_be_broken_can_be_mended_at_once_and_whoever_is_served_waits_for_it()
    {
        using var shop = new Workshop();
        var service = shop.Put(new WaitTimeInAreaInteractionBehavior { InteractableArea = shop.Put(new InteractableArea()), Time = 1 });
        var (repair, chain) = Build(shop, frequency: 3, awake: 0, service);
        chain.StartExecution();
        Assert.True(service.IsWorking);
        // The chain is already past the repair step, yet breaking sets that step to work again and
        // holds the service up. Such a breakdown outlives the chain: the next guest still finds
        // the place broken.
        repair.BreakDown();
        shop.Run(0.5f);
        Assert.Equal((true, true, false), (repair.IsBroken, repair.IsWorking, service.IsWorking));
        chain.StopExecution();
        chain.StartExecution(); // the next guest
        Assert.Equal((true, false), (repair.IsBroken, service.IsWorking));
        shop.Enter(shop.Somebody(Wrench), 3);
        Assert.Equal((false, false, true), (repair.IsBroken, repair.IsWorking, service.IsWorking));

        repair.BreakDown();
        chain.StopExecution(); // and nobody comes
        shop.Enter(shop.Somebody(Wrench), 3);
        // Mending must release the service even though the chain was stopped, or the next guest
        // would be held up at a place that works.
        Assert.Equal((false, false), (repair.IsBroken, service.IsHeldUp));
    }

    [Fact]
    public void What_is_broken_works_again_when_its_place_is_improved_and_whoever_waits_there_is_served()
    {
        using var shop = new Workshop();
        var (repair, chain) = Break(shop);
        var mender = shop.Somebody(Wrench);
        shop.Enter(mender, 1);
        ((IUpgradableObject)repair).Upgrade(2);
        // 5 s would have been enough to end the repair under way, so the wrench that is left shows
        // that the upgrade cancelled it.
        shop.Run(5);
        Assert.Equal((false, false, 0, 1), (repair.IsBroken, repair.Effects[0].IsEmitting, shop.Sounds.Count(Ratchet), shop.Completed));
        Assert.Equal(1, mender.ItemHolder.GetItemCount("wrench"));
        chain.StartExecution();
        Assert.Equal(2, shop.Completed);
    }

    private static (ToolInteractionBehavior, InteractionChain) Break(Workshop shop)
    {
        // With awake equal to frequency the first use breaks the place, but only if the bench is
        // built before it.
        var (repair, chain) = Build(shop, frequency: 3, awake: 3);
        repair.RequiredPlace!.Build();
        chain.StartExecution();
        shop.Run(0.5f);
        return (repair, chain);
    }

    private static (ToolInteractionBehavior, InteractionChain) Build(
        Workshop shop,
        int frequency,
        int awake,
        params WaitTimeInAreaInteractionBehavior[] services)
    {
        var repair = shop.Put(new ToolInteractionBehavior
        {
            InteractableArea = shop.Area,
            Time = 2,
            RequiredPlace = new TestBuilder(),
            Filter = new(Wrench),
            BreakdownFrequency = frequency,
            AwakeBreakdownCount = awake,
            BreaksAlone = true,
            RepairSound = Ratchet,
            Halts = services,
            Effects = [shop.Put(new ParticleEmitter(new() { PlaysAtOnce = false, Loops = true }))],
        });
        return (repair, shop.Chain([repair, .. services]));
    }
}
