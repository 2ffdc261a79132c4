/*
 * Simulates a small ranch in game time to check how guests queue, pay and leave, where a rider who
 * lacks coins is led, and how hired helpers work. The tests build a GuestYard, put its rider
 * somewhere by setting his position, let the clock run and then look at guests, coins or shelves.
 * Nobody walks the rider: he stands where the test puts him, and serving or collecting follows
 * from that. Earnings.FindWork and CoinsOnTheWay.Before are asked several times through one
 * instance where earlier answers may bear on later ones, so the order of moves, coins and
 * questions is part of such a test.
 */
using Content.Art.People;

public class GuestTests
{
    /// <summary>An hour in which the rider is away, or serves, collects and serves again.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void For_an_hour_nobody_gets_stuck(bool isRiderBusy)
    {
        using var yard = new GuestYard();
        var served = new Dictionary<InteractablePlace, int>();
        // A place gets its entry in served only with its first completed interaction, so the
        // number of entries tells later how many places served at all.
        foreach (var place in (InteractablePlace[])[yard.Till, .. yard.Stands])
            place.OnInteractionCompleted += () => served[place] = served.GetValueOrDefault(place) + 1;
        var lastSeen = new Dictionary<CustomerActor, (Vector3 Place, float Time)>();
        for (var second = 0; second < 3600; second++)
        {
            // The minute has three parts: seconds 0 to 44 before the till, 45 to 49 at its coins,
            // 50 to 59 far off. When he is not busy he stays where the yard put him, which is the
            // same far spot.
            if (isRiderBusy)
                yard.Rider.Position = second % 60 < 45
                    ? new(0, 0, 1.4f)
                    : second % 60 < 50 ? yard.Till.Object.Get<IncomeHolder>().Object.Position : new(-10, 0, 10);
            yard.Game.Run(1);
            // Come and Gone are counted from events and Guests is read from the entrance, so a
            // guest who is lost or counted twice shows up here in the same second.
            Assert.Equal(yard.Come - yard.Gone, yard.Guests.Count());
            // A taken slot and its guest must point at each other. A slot that still holds
            // somebody who left or went elsewhere would block the queue.
            foreach (var place in (ActorInteractablePlace[])[yard.Till, .. yard.Stands])
                foreach (var slot in place.ActorHolder.Slots)
                    Assert.True(slot.Actor == null || yard.Guests.Contains(slot.Actor) && ((CustomerActor)slot.Actor).TargetSlot == slot);
            // Only guests on their way are timed. Whoever has arrived is forgotten, and whoever
            // has moved since the last look starts anew. Somebody seen at one place in second 10
            // and still there in second 15 gives 15 - 10 = 5, which fails.
            foreach (var guest in yard.Guests)
                if (guest.TargetSlot != null && guest.NavMeshNavigator.HasArrived(guest.TargetSlot.Transform.Position)) lastSeen.Remove(guest);
                else if (!lastSeen.TryGetValue(guest, out var seen) || seen.Place != guest.Object.Position) lastSeen[guest] = (guest.Object.Position, second);
                else Assert.True(
                    second - seen.Time < 5,
                    $"{guest.Object.Path} has stood at {seen.Place} for 5 s in second {second}, on the way to {guest.Destination?.Object.Name}.");
        }
        if (isRiderBusy)
        {
            // In 3600 seconds this is one guest in 4.5 to 12 seconds.
            Assert.InRange(yard.Gone, 300, 800);
            // The till and both stands, so that nobody was served at one stand only.
            Assert.Equal(3, served.Count);
            // A guest pays 10 at the till. The sum comes out even because serving stops at second
            // 44 of a minute, the coins are fetched after that, and the run ends with a finished
            // minute. What lies at the stands is not in the purse, since he never goes there.
            Assert.Equal(served[yard.Till] * 10, yard.Game.Wallet.GetCount(CurrencyType.Money));
            Assert.All(served.Values, count => Assert.True(count > 100));
        }
        else Assert.Equal((5, 0), (yard.Guests.Count(), yard.Gone)); // as many as the queue has room for
    }

    [Fact]
    public void Guests_come_and_go_just_out_of_sight_so_that_the_till_never_waits()
    {
        using var yard = new GuestYard();
        var eye = yard.Game.Put(new Camera());
        // The camera hangs above and before the till and looks down across the yard.
        eye.Place(new(0, 14, -8), Angles.Look(new(0, -14, 10)));
        List<Vector3> ends = [];
        // Both ends of a visit go into one list: the place where a guest appears, and through Note
        // the place where he vanishes.
        yard.Entrance.OnSpawned += guest =>
        {
            ends.Add(guest.Object.Position);
            guest.OnDespawned += Note;
        };
        yard.Rider.Position = new(0, 0, 1.4f);
        yard.Game.Run(300);
        // One guest in about 4.7 to 6.8 seconds, with the rider at the till all the time.
        Assert.InRange(yard.Gone, 44, 64); // nearly as fast as they are sent
        // A point is in sight only if both view coordinates lie between 0 and 1, so being outside
        // in one of them is enough.
        Assert.All(
            ends,
            end => Assert.False(eye.Get<Camera>().ToView(end) is { X: > 0 and < 1, Y: > 0 and < 1 }, $"Somebody came or went in plain sight, at {end}."));

        void Note(IActor guest)
        {
            // Taken off again, so that a guest who is spawned a second time does not note his
            // leaving twice.
            guest.OnDespawned -= Note;
            ends.Add(guest.Object.Position);
        }
    }

    [Fact]
    public void Who_lacks_coins_is_led_from_one_piece_of_work_to_the_next_and_never_to_and_fro()
    {
        using var yard = new GuestYard(hasPantry: true);
        var hands = yard.Rider.Get<ItemHolder>();
        var rider = yard.Rider;
        var earnings = new Earnings(yard.Game.World, rider, hands, CurrencyType.Money);
        List<string> stops = [];
        // The pattern with var matches any number and is there to name what is still lacking of
        // the 150. The loop ends when nothing is, or after 1200 tenths of a second, which is two
        // minutes.
        for (var moment = 0; moment < 1200 && 150 - yard.Game.Wallet.GetCount(CurrencyType.Money) is var lacking && lacking > 0; moment++)
        {
            var goal = earnings.FindWork(lacking)!;
            // The name is looked at first, because a pile may hang below a till or stand and would
            // otherwise be taken for that place. What has no such place above it counts as the
            // pantry.
            var stop = goal.Name == "Pile" ? "pile" : goal.FindAbove<ActorInteractablePlace>() is { } place ? place == yard.Till ? "till" : "stand" : "pantry";
            // Only a change is noted, so standing at the till for fifty moments is one stop.
            if (stops.LastOrDefault() != stop) stops.Add(stop);
            // He is there at once, so the list shows the choices alone and not the time it takes
            // to walk.
            rider.Position = goal.Position;
            yard.Game.Run(0.1f);
        }
        // The loop may also have ended for lack of time, which this tells apart.
        Assert.True(yard.Game.Wallet.GetCount(CurrencyType.Money) >= 150);
        // He must serve and collect at least twice before he fetches goods, then bring them
        // straight to a stand, and end at a pile. "till pile till pile pantry stand pile" would
        // do; "pantry till stand" would not, as he would carry the goods about.
        Assert.Matches("^till pile (till pile )+(till )?pantry stand .*pile$", string.Join(' ', stops));
        Assert.InRange(stops.Count, 5, 30); // at most one way to the coins for each guest
    }

    /// <summary>Both stands have room for it.</summary>
    [Fact]
    public void Who_carries_what_a_guest_waits_for_is_led_to_that_guest_and_not_to_a_nearer_shelf()
    {
        using var yard = new GuestYard(hasPantry: true);
        // The two lists run side by side: the wish at index 0 belongs to the first stand, that at
        // index 1 to the second.
        WaitItemInHolderInteractionBehavior[] wishes = [.. yard.Stands.Select(static stand => stand.Object.All<WaitItemInHolderInteractionBehavior>()[0])];
        yard.Rider.Position = new(0, 0, 1.4f);
        // With a pantry the shelves do not fill by themselves, so the first guest who gets to a
        // stand has to wait. A minute is allowed for that.
        for (var moment = 0; moment < 600 && !Array.Exists(wishes, static wish => wish.IsWaiting); moment++) yard.Game.Run(0.1f);
        // This is 0 or 1, so 1 - awaited is the other stand. If nobody waited it is -1, and the
        // index 2 below ends the test with an exception.
        var awaited = Array.FindIndex(wishes, static wish => wish.IsWaiting);
        yard.Rider.Position = new(16, 0, -2.5f); // before the pantry
        yard.Game.Run(2);
        Assert.False(yard.Rider.Get<ItemHolder>().IsEmpty);
        // A second guest may have come in the meantime. The test means something only while one
        // stand alone is waited for.
        Assert.False(wishes[1 - awaited].IsWaiting);
        // He stands right at the wrong shelf, and no time passes before the question, so he still
        // has the goods in his hands.
        yard.Rider.Position = yard.Stands[1 - awaited].Object.Position;
        var goal = new Earnings(yard.Game.World, yard.Rider, yard.Rider.Get<ItemHolder>(), CurrencyType.Money).FindWork(1000)!;
        Assert.Equal(yard.Stands[awaited], goal.FindAbove<ActorInteractablePlace>());
    }

    [Fact]
    public void Nobody_who_lacks_coins_is_led_past_what_lies_there_or_to_and_fro_between_it()
    {
        using var yard = new GuestYard();
        // One instance is asked all through this test. Had each question a new one, nothing would
        // show whether he is called back from where he was sent.
        var earnings = new Earnings(yard.Game.World, yard.Rider, yard.Rider.Get<ItemHolder>(), CurrencyType.Money);
        SceneObject[] piles = [.. yard.Stands.Select(static stand => stand.Object.Get<IncomeHolder>().Object)];
        yard.Rider.Position = piles[0].Position + Vector3.UnitZ * 2;
        // The stands differ only by 6 metres in X, and so do their piles. With 60 coins in each
        // neither is enough for 100, but both together are.
        Fill(piles[0], 60);
        Fill(piles[1], 60);
        Assert.Equal(piles[0], earnings.FindWork(100)); // first the one, then the other
        // The second pile now holds 120. He has taken only one step since he was sent to the
        // first, and that must not turn him round.
        Fill(piles[1], 60);
        yard.Rider.Position += Vector3.UnitX;
        Assert.Equal(piles[0], earnings.FindWork(100)); // though the other would be enough by now
        yard.Rider.Position = piles[1].Position + Vector3.UnitX * 2;
        Assert.Equal(piles[1], earnings.FindWork(100)); // but he has gone there
        // The first pile is 5 metres away and holds 60; the second is about 7.8 metres away and
        // holds 120.
        yard.Rider.Position = piles[0].Position - Vector3.UnitZ * 5;
        Assert.Equal(piles[1], earnings.FindWork(100)); // which is enough alone, though the other is nearer
        Fill(piles[0], 60);
        // From the middle both are 3 metres away and hold 120, so only the price can decide. It is
        // asked for both ends, which rules out that one pile wins by its place in a list.
        yard.Rider.Position = (piles[0].Position + piles[1].Position) / 2;
        foreach (var pile in piles) Assert.Equal(pile, earnings.FindWork(100, price: pile)); // and now both are, so it is the one near the price

        void Fill(SceneObject pile, int coins) => pile.Get<IncomeHolder>().AddImmediately(EconomyWorld.Money, coins, default);
    }

    [Fact]
    public void Who_is_on_his_way_is_not_called_back_whatever_comes_into_his_hands_or_to_lie_elsewhere()
    {
        using var yard = new GuestYard(hasPantry: true);
        var hands = yard.Rider.Get<ItemHolder>();
        var earnings = new Earnings(yard.Game.World, yard.Rider, hands, CurrencyType.Money);
        // The stands come first and the till last, so piles[2] is the till's and piles[..2] are
        // those of the stands.
        IncomeHolder[] piles = [.. yard.Stands.Append(yard.Till).Select(static place => place.Object.Get<IncomeHolder>())];
        piles[2].AddImmediately(EconomyWorld.Money, 90, default);
        yard.Rider.Position = new(18, 0, -2.5f);
        // Only the till has coins yet, so he is sent there although the price lies at a stand.
        Assert.Equal(piles[2].Object, earnings.FindWork(1000, price: piles[0].Object));
        yard.Rider.Position = new(16, 0, -2.5f); // past the pantry
        yard.Game.Run(2);
        // Goods in his hands would be a reason to go to a stand. The next question shows that they
        // are not reason enough on the way.
        Assert.False(hands.IsEmpty);
        Assert.Equal(piles[2].Object, earnings.FindWork(1000, price: piles[0].Object));
        // Now 500 lie at either stand against 90 at the till, and still the goal has to stay.
        foreach (var pile in piles[..2]) pile.AddImmediately(EconomyWorld.Money, 500, default);
        Assert.Equal(piles[2].Object, earnings.FindWork(1000, price: piles[0].Object));
        yard.Rider.Position = piles[2].Object.Position;
        // He gets up to four seconds to pick up the heap. Only when it is gone is he free to be
        // sent elsewhere.
        for (var moment = 0; moment < 40 && !piles[2].IsEmpty; moment++) yard.Game.Run(0.1f);
        // The 90 from the till are taken off the 1000. Either stand will do, as both hold the
        // same.
        Assert.Contains(earnings.FindWork(910, price: piles[0].Object), piles[..2].Select(static pile => pile.Object));
    }

    [Theory]
    [InlineData(1, 200)] // though he would come by the other one
    [InlineData(-7, 150)] // which he sees, as he does not see the other
    public void Nobody_is_led_past_a_heap_beside_him_that_is_enough(float ahead, int missing)
    {
        using var yard = new GuestYard();
        var earnings = new Earnings(yard.Game.World, yard.Rider, yard.Rider.Get<ItemHolder>(), CurrencyType.Money);
        SceneObject[] piles = [.. yard.Stands.Select(static stand => stand.Object.Get<IncomeHolder>().Object)];
        foreach (var pile in piles) pile.Get<IncomeHolder>().AddImmediately(EconomyWorld.Money, 200, default);
        var way = Vector3.Normalize(piles[1].Position - piles[0].Position);
        // The piles are 6 metres apart. With 1 he is a metre past the first and 5 from the second;
        // with -7 he is 7 metres before the first and 13 from the second.
        yard.Rider.Position = piles[0].Position + way * ahead;
        // The price lies at the second pile and speaks for that one. It must not outweigh a heap
        // close by that is enough.
        Assert.Equal(piles[0], earnings.FindWork(missing, price: piles[1]));
    }

    [Theory]
    [InlineData(79)] // for which it becomes enough
    [InlineData(1000)] // of which it brings no less
    public void A_heap_beside_him_that_grows_comes_before_a_far_one(int missing)
    {
        using var yard = new GuestYard();
        var earnings = new Earnings(yard.Game.World, yard.Rider, yard.Rider.Get<ItemHolder>(), CurrencyType.Money);
        IncomeHolder[] piles = [.. yard.Stands.Select(static stand => stand.Object.Get<IncomeHolder>())];
        piles[0].AddImmediately(EconomyWorld.Money, 200, default);
        piles[1].AddImmediately(EconomyWorld.Money, 40, default);
        // The small heap is 6 metres away and the big one about 8.5. With only 40 in the near one
        // he is sent to the far one first.
        yard.Rider.Position = piles[1].Object.Position - Vector3.UnitZ * 6;
        Assert.Equal(piles[0].Object, earnings.FindWork(missing, price: piles[1].Object));
        // For 79 the heap grows to 80, just enough. For 1000 it grows to 240, which is not enough
        // but more than the 200 of the other.
        piles[1].AddImmediately(EconomyWorld.Money, missing == 79 ? 40 : 200, default);
        // He has come 2 metres nearer but not to the coins, so the heap is still there when he is
        // asked again.
        yard.Rider.Position = piles[1].Object.Position - Vector3.UnitZ * 4;
        yard.Game.Run(1);
        Assert.Equal(piles[1].Object, earnings.FindWork(missing, price: piles[1].Object));
    }

    [Theory]
    [InlineData(3, 0.5f, 20, true)]
    [InlineData(0, 12, 20, false)]
    [InlineData(3, 0.5f, 1000, false)] // of which they are next to nothing
    public void Coins_that_lie_on_the_way_are_taken_along_if_they_get_him_any_further(float before, float aside, float missing, bool areTaken)
    {
        using var yard = new GuestYard();
        IncomeHolder[] piles = [.. yard.Stands.Select(static stand => stand.Object.Get<IncomeHolder>())];
        var (near, far) = (piles[0].Object, piles[1].Object);
        var coins = new CoinsOnTheWay(yard.Game.World, yard.Rider);
        var way = Vector3.Normalize(far.Position - near.Position);
        // The vector built from way.Z and -way.X is the way turned by a quarter, so he starts some
        // metres before the near pile and some to the side of it.
        yard.Rider.Position = near.Position - way * before + new Vector3(way.Z, 0, -way.X) * aside;
        piles[0].AddImmediately(EconomyWorld.Money, 2, default);
        // Two coins are a tenth of 20 but a five-hundredth of 1000, and for the latter he is not
        // stopped even half a metre from his line.
        Assert.Equal(areTaken ? near : far, coins.Before(far, missing));
        if (!areTaken) return;
        // He is now past the near pile and has left it lying.
        yard.Rider.Position = far.Position - way * 2;
        Assert.Equal(far, coins.Before(far, missing)); // who does not want them is not called back
        yard.Rider.Position = near.Position - way * 3;
        // The answer does not matter here. What counts is the one he gets after standing for two
        // seconds.
        coins.Before(far, missing);
        yard.Game.Run(2);
        Assert.Equal(near, coins.Before(far, missing)); // before he has stood still
    }

    /// <summary>The pony who collects coins is some metres from the better one of two heaps, and the rider nine from either.</summary>
    [Theory]
    [InlineData(6, false)]
    [InlineData(12, true)]
    public void Nobody_is_led_to_coins_that_the_pony_gets_to_first(float away, bool isLed)
    {
        using var yard = new GuestYard();
        IncomeHolder[] piles = [.. yard.Stands.Select(static stand => stand.Object.Get<IncomeHolder>())];
        foreach (var pile in piles) pile.AddImmediately(EconomyWorld.Money, 200, default);
        // Half the 6 metres to the side and 9 ahead make about 9.5 metres to either heap. The pony
        // is 6 or 12 metres from the first, so it is there before him or after him. From the
        // second it is 12 or 18 metres away, and he is first there in both cases.
        yard.Rider.Position = (piles[0].Object.Position + piles[1].Object.Position) / 2 + Vector3.UnitZ * 9;
        var pony = new SceneObject("Pony") { LocalPosition = piles[0].Object.Position - Vector3.UnitX * away };
        pony.Add(new IncomeCollectorAssistantStateMachineInstaller());
        pony.With(new Walker(), new NavMeshNavigator(), new Interactor { EntityType = InteractionEntityType.CollectAssistant });
        pony.Add(new RidingHorseAnimatorController { Animator = pony.Add(new Animator(new PersonSkeleton(), PersonMoves.Layers)) });
        pony.Add(new IncomeCollectorAssistant { IsActive = true });
        yard.Game.World.Lasting.Add(pony);
        var earnings = new Earnings(yard.Game.World, yard.Rider, yard.Rider.Get<ItemHolder>(), CurrencyType.Money);
        // Both heaps hold 200, and the price lies at the first. So the first is the better one
        // unless the pony takes it.
        Assert.Equal(piles[isLed ? 0 : 1].Object, earnings.FindWork(100, price: piles[0].Object));
    }

    /// <summary>A heap lies some metres aside, to which he was led for coins.</summary>
    [Theory]
    [InlineData(4, true)]
    [InlineData(9, false)]
    public void Who_is_sent_elsewhere_on_his_way_to_coins_takes_them_along_unless_they_lie_quite_another_way(float aside, bool staysWithCoins)
    {
        using var yard = new GuestYard();
        var pile = yard.Stands[0].Object.Get<IncomeHolder>();
        pile.AddImmediately(EconomyWorld.Money, 60, default);
        // Rider and goal lie 4 metres before and behind the pile and equally far aside, 8 metres
        // from each other. By way of the coins it is about 11.3 metres if they are 4 aside, and
        // 19.7 if they are 9 aside.
        var way = Vector3.UnitZ * 4;
        yard.Rider.Position = pile.Object.Position + way + Vector3.UnitX * aside;
        var goal = new SceneObject("Goal") { LocalPosition = pile.Object.Position - way + Vector3.UnitX * aside };
        var coins = new CoinsOnTheWay(yard.Game.World, yard.Rider);
        // This question is needed for more than its answer: it makes the coins the goal he is on
        // his way to before he is sent elsewhere.
        Assert.Equal(pile.Object, coins.Before(pile.Object, 100));
        Assert.Equal(staysWithCoins ? pile.Object : goal, coins.Before(goal, 100));
    }

    /// <summary>Coins lie in two heaps close by, and in a far one that would be enough alone.</summary>
    [Theory]
    [InlineData(60, true)]
    [InlineData(20, false)]
    public void A_round_over_heaps_close_by_comes_before_a_far_one(int inEach, bool isRound)
    {
        using var yard = new GuestYard();
        var earnings = new Earnings(yard.Game.World, yard.Rider, yard.Rider.Get<ItemHolder>(), CurrencyType.Money);
        IncomeHolder[] piles = [.. yard.Stands.Append(yard.Till).Select(static place => place.Object.Get<IncomeHolder>())];
        // Two heaps of 60 make 120 and cover the 100 that are missing. Two of 20 make 40, so only
        // the 500 at the till will do.
        for (var i = 0; i < piles.Length; i++) piles[i].AddImmediately(EconomyWorld.Money, i < 2 ? inEach : 500, default);
        // The second stand's heap is 6 metres away and the first one's 12, so a round begins with
        // index 1.
        yard.Rider.Position = piles[1].Object.Position + Vector3.UnitX * 6;
        Assert.Equal(piles[isRound ? 1 : 2].Object, earnings.FindWork(100, price: piles[0].Object));
    }

    [Fact]
    public void Nobody_is_led_away_from_a_guest_who_is_about_to_pay_all_that_is_missing()
    {
        using var yard = new GuestYard();
        var earnings = new Earnings(yard.Game.World, yard.Rider, yard.Rider.Get<ItemHolder>(), CurrencyType.Money);
        var (here, far) = (yard.Till.Object.Get<IncomeHolder>(), yard.Stands[1].Object.Get<IncomeHolder>());
        // The far heap is a hundred times what is missing, so only the guest before him can speak
        // for staying.
        far.AddImmediately(EconomyWorld.Money, 500, default);
        SceneObject? goal = null;
        // The question is put at the moment the work is done, when the coins may not lie there
        // yet. Only the first such moment counts, because goal keeps its first value.
        HandWork.Of(yard.Till)!.OnWorkDone += () => goal ??= earnings.FindWork(5); // the horse may still have to be rinsed then
        yard.Rider.Position = new(0, 0, 1.4f);
        for (var moment = 0; moment < 300 && goal == null; moment++) yard.Game.Run(0.1f);
        Assert.Equal(here.Object, goal);
    }

    [Fact]
    public void However_many_guests_come_the_coins_are_picked_up_now_and_then()
    {
        using var yard = new GuestYard();
        var rider = yard.Rider;
        var earnings = new Earnings(yard.Game.World, rider, rider.Get<ItemHolder>(), CurrencyType.Money);
        var purse = yard.Game.Wallet.GetCount(CurrencyType.Money);
        var still = 0f;
        var longest = 0f;
        for (var moment = 0; moment < 3000; moment++)
        {
            // The sum is far more than he can earn in this time, so there is always something
            // missing and he never runs out of work.
            rider.Position = earnings.FindWork(100_000 - purse)!.Position;
            yard.Game.Run(0.1f);
            var now = yard.Game.Wallet.GetCount(CurrencyType.Money);
            // Counts the seconds since the purse last grew; longest keeps the greatest such gap.
            still = now > purse ? 0 : still + 0.1f;
            longest = MathF.Max(longest, still);
            purse = now;
        }
        // Up to 45 seconds may pass between two pickups. At least 5 must, or he would leave the
        // till for every few coins.
        Assert.InRange(longest, 5, 45);
        // In 300 seconds this is a guest in 5 to 10 seconds, fewer than with a rider who never
        // leaves the till.
        Assert.InRange(yard.Gone, 30, 60);
    }

    [Fact]
    public void Where_a_guest_is_waited_for_the_next_one_comes()
    {
        for (var chance = 0; chance < 6; chance++)
        {
            using var yard = new GuestYard();
            // Drawing zero to five numbers beforehand gives six different runs of chance, so the
            // right stand is not hit by luck.
            for (var i = 0; i < chance; i++) yard.Game.World.Chance.Next();
            // For the first 40 seconds guests can only be sent to the other stand.
            yard.Stands[1].Object.Active = false;
            yard.Rider.Position = new(0, 0, 1.4f);
            yard.Game.Run(40);
            yard.Stands[1].Object.Active = true;
            // Tells that somebody is waited for here, only after the stand is open again.
            yard.Stands[1].Expect();
            // Picks a guest who is still bound for the till and follows him until he is given his
            // next destination, which has to be the stand that waits.
            CustomerActor? next;
            while ((next = yard.Guests.FirstOrDefault(guest => guest.Destination == yard.Till)) == null) yard.Game.Run(0.1f);
            while (next.Destination == yard.Till) yard.Game.Run(0.1f);
            Assert.Equal(yard.Stands[1], next.Destination);
        }
    }

    [Fact]
    public void No_two_guests_look_alike()
    {
        using var yard = new GuestYard();
        List<(Mesh Body, Color Clothes)> looks = [];
        yard.Entrance.OnSpawned += guest =>
        {
            var figure = ((CustomerActor)guest).VisualController.ActiveRenderer!;
            // Body and colour are compared as a pair: the same body may come again in other
            // clothes, and the same clothes on another body.
            looks.Add((figure.Mesh!, figure.Tint));
        };
        yard.Rider.Position = new(0, 0, 1.4f);
        yard.Game.Run(200);
        // The yard makes eight bodies, and each has to be used once before one comes again.
        Assert.Equal(8, looks.Take(8).Select(look => look.Body).Distinct().Count());
        // With 24 guests or more some bodies must have come at least three times, so the clothes
        // are put to the test as well.
        Assert.InRange(looks.Count, 24, 64);
        Assert.Distinct(looks);
    }

    [Fact]
    public void A_closed_till_sends_its_guests_home_and_serves_again_when_it_opens()
    {
        using var yard = new GuestYard();
        // Nobody serves, so the queue fills up to its five places and stays so.
        yard.Game.Run(60);
        Assert.Equal(5, yard.Guests.Count());
        yard.Till.Object.Active = false;
        yard.Game.Run(1);
        Assert.DoesNotContain(yard.Guests, guest => guest.Object.Get<Animator>().Is(new("Waving"))); // nobody was served
        // Together with the second before, a full minute for the five to get out.
        yard.Game.Run(59);
        Assert.Empty(yard.Guests);
        yard.Till.Object.Active = true;
        yard.Rider.Position = new(0, 0, 1.4f);
        yard.Game.Run(60);
        // The five who were sent home count as gone too, so 6 means that at least one more was
        // served after the till opened again.
        Assert.InRange(yard.Gone, 6, 20);
    }

    [Fact]
    public void Who_waits_too_long_is_cross_and_who_is_served_soon_waves()
    {
        using var yard = new GuestYard();
        var angry = 0;
        var waving = 0;
        // With the rider away nobody is served, so there must be crossness and no waving.
        Watch(40);
        Assert.Equal((true, 0), (angry > 0, waving));
        yard.Rider.Position = new(0, 0, 1.4f);
        Watch(60);
        Assert.True(waving > 0);

        // Adds up guests per frame, not guests: one who waves for two seconds adds 20. That is
        // enough to tell none from some.
        void Watch(float seconds)
        {
            for (var frame = 0; frame < seconds * 10; frame++)
            {
                yard.Game.Run(0.1f);
                angry += yard.Guests.Count(guest => guest.Object.Get<Animator>().State == "Angry");
                waving += yard.Guests.Count(guest => guest.Object.Get<Animator>().State == "Waving");
            }
        }
    }

    [Fact]
    public void A_hired_helper_serves_makes_room_for_the_rider_and_is_there_the_next_day()
    {
        using var yard = new GuestYard();
        yard.Helper.Initialize();
        yard.Game.Run(30);
        // Initializing alone brings no helper; he has to be built first.
        Assert.Equal((0, false), (yard.Gone, yard.Till.HasAssistant));
        // Stands in for the player at the question. It has to listen before Build, and answers in
        // the order choose, then close, with the type that was offered.
        yard.Game.Get<IMessagingClient>().Subscribe<SelectAssistantMessage>(question =>
        {
            question.OnAssistantSelected(question.RVAssistantData.Type);
            question.OnUIHidden();
        }, SubscriptionType.Permanent);
        yard.Helper.Build();
        yard.Game.Run(90);
        Assert.InRange(yard.Gone, 8, 30);
        var helper = yard.Till.Assistants[0].Object;
        // The helper stands where the rider otherwise serves.
        Assert.True(Vector3.Distance(helper.Position, new(0, 0, 1.4f)) < 0.2f);
        yard.Rider.Position = new(0, 0, 1.4f);
        // As soon as the rider takes that spot, the helper has four seconds to get more than a
        // metre away.
        yard.Game.Run(4);
        Assert.True(Vector3.Distance(helper.Position, yard.Rider.Position) > 1);

        // The next day is a new yard from what the first one saved. Nobody answers questions in
        // it, so the helper must come from the saved data.
        using var next = new GuestYard(yard.Game.Saves.Stored);
        next.Helper.Initialize();
        Assert.Equal(4, next.Till.Assistants[0].Object.Get<Walker>().Speed); // the fast one was chosen
    }

    [Fact]
    public void Whoever_is_paid_for_is_asked_about_at_every_start_until_he_is_chosen_and_brings_his_stars_once()
    {
        using var yard = new GuestYard();
        yard.Helper.Initialize();
        // Paid for, but with nobody listening there is no answer, and this is what gets saved.
        yard.Helper.Build();
        yard.Game.Step();
        var stored = yard.Game.Saves.Stored;
        // Three starts, each from what the one before it saved: asked and left open, asked and
        // answered, not asked any more. The stars are read before the helper is initialized, so
        // the 15 earned in the second start show in the third, and are not 30.
        foreach (var (questions, isAnswered, stars) in ((int, bool, int)[])[(1, false, 0), (1, true, 0), (0, true, 15)])
        {
            using var next = new GuestYard(stored);
            Assert.Equal(stars, next.Game.Get<IPlayerLevelService>().GetStars());
            List<SelectAssistantMessage> asked = [];
            next.Game.Get<IMessagingClient>().Subscribe<SelectAssistantMessage>(asked.Add, SubscriptionType.Permanent);
            next.Helper.Initialize();
            next.Game.Step();
            next.Game.Step();
            Assert.Equal(questions, asked.Count);
            if (questions > 0 && isAnswered)
            {
                asked[0].OnAssistantSelected(AssistantData.AssistantType.Basic);
                asked[0].OnUIHidden();
                next.Game.Step();
            }
            // In the last row nothing is asked, and isAnswered only says that the helper is there.
            Assert.Equal(isAnswered, next.Till.HasAssistant);
            stored = next.Game.Saves.Stored;
        }
    }

    [Fact]
    public void A_gift_of_helpers_brings_the_one_that_is_named_and_asks_about_the_other()
    {
        using var yard = new GuestYard(hasPantry: true);
        List<SelectAssistantMessage> questions = [];
        yard.Game.Get<IMessagingClient>().Subscribe<SelectAssistantMessage>(questions.Add, SubscriptionType.Permanent);
        // The first builder names its type and needs no question; the second names none and has to
        // ask.
        var gift = new SpawnAssistantMonoCommand { Builders = [new(yard.Helper, AssistantData.AssistantType.RV), new(yard.Carrier)] };
        gift.Execute();
        Assert.Equal((4, false), (yard.Till.Assistants[0].Object.Get<Walker>().Speed, yard.Stands[0].HasAssistant));
        // The question is closed without a choice, and the carrier comes all the same.
        Assert.Single(questions).OnUIHidden();
        Assert.True(yard.Stands[0].HasAssistant);
    }

    [Fact]
    public void A_place_knows_a_helper_once_and_lets_him_go_once()
    {
        using var yard = new GuestYard();
        yard.Helper.Build(AssistantData.AssistantType.Basic);
        var helper = yard.Till.Assistants[0];
        var gone = 0;
        yard.Till.OnAssistantUnbound += _ => gone++;
        yard.Till.BindAssistant(helper);
        // TakeErrors also has to empty the list, since the next check again expects a single
        // error.
        Assert.Contains("has already had the assistant", Assert.Single(yard.Game.TakeErrors()));
        yard.Till.UnbindAssistant(helper);
        // Only the first call lets him go. The second reports an error and must not raise the
        // event, so gone stays 1.
        yard.Till.UnbindAssistant(helper);
        Assert.Contains("hasn't had the assistant", Assert.Single(yard.Game.TakeErrors()));
        Assert.Equal((false, 1), (yard.Till.HasAssistant, gone));
    }

    [Fact]
    public void A_carrier_keeps_the_stands_filled()
    {
        using var yard = new GuestYard(hasPantry: true);
        var shelves = yard.Stands.Select(stand => stand.Object.Child("Shelf")!.Get<ItemHolder>()).ToArray();
        yard.Rider.Position = new(0, 0, 1.4f);
        yard.Game.Run(60);
        // Guests have been sent to the stands for a minute and nobody has brought anything, so
        // whatever lies there later came from the carrier.
        Assert.All(shelves, shelf => Assert.True(shelf.IsEmpty));
        yard.Carrier.Build(AssistantData.AssistantType.Basic);
        yard.Game.Run(300);
        Assert.All(shelves, shelf => Assert.False(shelf.IsEmpty));
        // Full shelves could also mean that nobody buys, so guests must have got through.
        Assert.True(yard.Gone > 20);
        // Without new guests nothing more is taken, so the shelves can fill to the brim and the
        // carrier can come to rest.
        yard.Entrance.StopAutoSpawn();
        yard.Game.Run(240);
        Assert.All(shelves, shelf => Assert.True(shelf.IsFull));
        var carrier = yard.Stands[0].Assistants[0].Object;
        Assert.True(carrier.Get<NavMeshNavigator>().HasArrived(yard.Carrier.Object.Position)); // at rest
    }

    [Fact]
    public void A_carrier_does_not_fetch_what_a_shelf_no_longer_wishes()
    {
        using var yard = new GuestYard(hasPantry: true);
        yard.Entrance.StopAutoSpawn();
        yard.Game.Run(20);
        yard.Carrier.Build(AssistantData.AssistantType.Basic);
        var carrier = yard.Stands[0].Assistants[0].Object;
        yard.Game.Run(0.5f); // on his way to the pantry
        // The shelves now ask for another kind than the pantry's crisps, while the carrier is
        // already under way.
        foreach (var stand in yard.Stands) stand.Object.Child("Shelf")!.Get<ItemHolder>().SetItemFilter(false, [new ItemData { UniqueID = "apples" }]);
        yard.Game.Run(30);
        // Single also demands that he has exactly one holder, so there is no second one in which
        // goods could be hidden.
        Assert.True(carrier.All<ItemHolder>().Single().IsEmpty);
    }
}
