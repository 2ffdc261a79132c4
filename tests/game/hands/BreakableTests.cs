/// <summary>
/// Checks how breakable things take blows, show their health, pay, stay broken and grow back, and
/// how tool damage is reckoned. Most tests build a BreakableWorld, strike its bushes through Hit,
/// let time pass with Run and then read the clearing, the wallet or the panels. A restart is played
/// by handing one world to the constructor of the next, which starts from the saves of the first.
/// Time moves on only through Run and Step, so the order of blows, runs and asserts is part of each
/// test.
/// </summary>
public class BreakableTests
{
    [Fact]
    public void The_way_leads_to_the_nearest_thing_that_is_left_and_does_not_jump_about()
    {
        using var game = new BreakableWorld();
        // The bushes stand at x = 0, 10 and 20, so each rider position below can be reckoned by
        // hand.
        for (var i = 0; i < 3; i++) game.Bushes[i].Object.Position = new(i * 10, 0, 0);
        var target = game.Get<Container>().Make<BreakableGroupTaskTarget>();
        target.Initialize(new BreakItemsObjective { UniqueID = "clear", Scene = "Ranch", BreakableGroupData = new(BreakableWorld.Group), Amount = 3 });
        (float Rider, int Bush)[] walk = [(19, 2), (14, 2), (11, 1), (6, 1), (4, 1), (1, 0)];
        // The target lets go only when another bush is clearly nearer. At 14 bush 1 is 4 away and
        // bush 2 is 6, yet 2 is kept; at 11 it is 1 against 9 and the target changes. The same
        // happens at 4, where bush 1 is kept, and at 1, where bush 0 wins.
        foreach (var (rider, bush) in walk)
        {
            game.Rider.Position = new(rider, 0, 0);
            Assert.Same(game.Bushes[bush].Object, target.GetFocusTarget());
        }
        // The blow takes all 40 health of bush 0. The rider is still at 1, so bush 1 at distance 9
        // comes before bush 2 at 19.
        game.Hit(0, 40);
        Assert.Same(game.Bushes[1].Object, target.GetFocusTarget());
    }

    [Fact]
    public void A_health_bar_that_is_lent_again_begins_at_the_health_before_the_blow()
    {
        using var test = new TestWorld();
        var content = new Group();
        // An empty fill stands for what an earlier use left behind; ShowHealth has to overwrite
        // it.
        var fill = new Image { Fill = 0 };
        test.Put(content, fill);
        var bar = new BreakableItemProgressBar { Content = content, FillBar = fill, DamageBar = fill };
        var ui = new BreakableItemUI { ProgressBar = bar, NeedLevelNotification = null! };
        test.Put(bar, ui);
        ui.ShowHealth(1, 0.5f);
        test.Step();
        // One step after the blow the bar must still be near 1, the first argument. A value near 0
        // would be the leftover, and one near 0.5 would mean that the bar jumped to the end.
        Assert.InRange(fill.Fill, 0.9f, 1);
    }

    [Fact]
    public void A_blow_brings_back_a_health_bar_that_is_just_going()
    {
        using var test = new TestWorld();
        var content = new Group();
        var fill = new Image();
        var timesHidden = 0;
        test.Put(content, fill);
        // The bar stays for 2 seconds and then takes 1 to hide, so the 2.5 seconds below end
        // halfway through the hiding.
        var bar = new BreakableItemProgressBar { Content = content, FillBar = fill, DamageBar = fill, Lifetime = 2, HideDuration = 1 };
        var ui = new BreakableItemUI { ProgressBar = bar, NeedLevelNotification = null! };
        test.Put(bar, ui);
        ui.OnHidden += () => timesHidden++;
        ui.ShowHealth(1, 0.7f);
        test.Run(2.5f);
        // The second blow starts the lifetime afresh. 1.5 seconds later the first hiding would
        // long be over, but the bar is within its new 2 seconds: shown, at full size and with no
        // OnHidden raised.
        ui.ShowHealth(0.7f, 0.4f);
        test.Run(1.5f);
        Assert.Equal((true, Vector3.One, 0), (content.Object.Active, content.Object.LocalScale, timesHidden));
        // Now 3.5 seconds have passed since the second blow, more than 2 + 1, so the bar is gone
        // and has told so once, not twice.
        test.Run(2);
        Assert.Equal((false, 1), (content.Object.Active, timesHidden));
    }

    [Fact]
    public void A_thing_that_falls_sinks_from_where_it_stands_and_tells_when_it_is_down()
    {
        using var world = new BreakableWorld();
        var bush = world.Bushes[0];
        var isDown = false;
        // The pivot starts away from the origin, so a fall to a fixed place instead of one
        // relative to the start would be noticed.
        bush.ShakePivot.Position = new(3, 2, 0);
        bush.PlayFallAnimation(() => isDown = true);
        world.Run(1);
        Assert.Equal((new Vector3(3, 2 + bush.FallOffsetY, 0), true), (bush.ShakePivot.Position, isDown));
    }

    [Fact]
    public void A_clearing_is_broken_once_pays_at_once_and_stays_broken_after_a_kill()
    {
        using var first = new BreakableWorld();
        // The first blow leaves 21 of 40, which is 52.5 percent and still the first stage; the
        // second leaves 10 percent.
        foreach (var damage in (int[])[19, 17]) first.Hit(0, damage); // 4 left: too little to go on for
        Assert.Equal((true, false), (first.Bushes[0].IsDestroyed, first.Bushes[0].Object.Active));
        // A blow on a bush that is already broken must not pay again. The 10 below is 2 items of 5
        // from bush 0 alone; bush 1, left with 15, adds nothing.
        first.Hit(0, 40);
        first.Hit(1, 25);
        Assert.Equal(10, first.Money); // before any coin has landed
        first.Run(0.1f);

        // The first world is not disposed yet, so whatever the second one knows was stored while
        // the first was running.
        using var second = new BreakableWorld(first);
        Assert.Equal([0, 15, 40], second.Bushes.Select(bush => bush.CurrentHealth));
        Assert.Equal(10, second.Money);
        // The text records the order of events, and Commands is read at the moment OnBroke is
        // raised. "group after 1 bush" therefore means command first, then the group's event, then
        // the bush's own.
        var order = "";
        second.Clearing.OnBroke += () => order += $"group after {second.Commands} ";
        second.Bushes[2].OnHealthOver += (_, _) => order += "bush";
        second.Hit(1, 100);
        Assert.Equal("", order);
        second.Hit(2, 100);
        Assert.Equal("group after 1 bush", order);
        second.Run(0.1f);

        // This clearing does not grow back, so even 100 hours change nothing. The command is not
        // run again, and the money is 3 bushes at 10.
        using var third = new BreakableWorld(second, hoursLater: 100);
        Assert.True(third.Clearing.IsBroke);
        Assert.Equal((0, 30), (third.Commands, (int)(float)third.Money));
    }

    [Theory]
    [InlineData(0, 9, false)]
    [InlineData(1, 7, false)]
    [InlineData(2, 9, true)]
    public void What_may_grow_back_does_so_after_eight_hours(int broken, double hoursLater, bool hasGrown)
    {
        using var before = new BreakableWorld(growsBack: true);
        for (var i = 0; i < broken; i++) before.Hit(i, 100);
        before.Run(0.1f);
        using var after = new BreakableWorld(before, hoursLater, growsBack: true);
        // Without growth the count must be just what was broken before; with growth it falls back
        // to 0.
        Assert.Equal(hasGrown ? 0 : broken, after.Clearing.GoneItemsCount);
        // Blows on bushes that are still gone do no harm, and in each row the clearing is finished
        // exactly once in the new world.
        for (var i = 0; i < 3; i++) after.Hit(i, 100);
        Assert.Equal(1, after.Commands);
    }

    [Fact]
    public void A_clearing_that_has_grown_back_counts_again()
    {
        using var world = new BreakableWorld(growsBack: true);
        // Three rounds show that RestoreInstant resets the counting too: the command runs once
        // more each round. Health reads 100 afterwards, not 120, the sum of the three bushes, so
        // it is a percentage.
        for (var round = 1; round < 4; round++)
        {
            for (var i = 0; i < 3; i++) world.Hit(i, 100);
            Assert.Equal((round, true), (world.Commands, world.Clearing.IsBroke));
            world.Zone.RestoreInstant();
            Assert.Equal(100, world.Clearing.Health);
        }
    }

    [Fact]
    public void The_offer_lets_everything_grow_at_once_and_comes_by_itself_when_the_time_begins_but_not_soon_after_an_answer()
    {
        using var world = new BreakableWorld(growsBack: true);
        // The listener must be in place before the first blow, or the offer that comes by itself
        // would be missed.
        var (offers, panel) = ShowOffers(world);
        world.Hit(0, 100);
        world.Hit(1, 100);
        Assert.True(panel.Object.Active);
        Assert.Single(offers).Callback!(false);
        Assert.Equal(2, world.Clearing.GoneItemsCount);
        // The same callback is used for a no and then a yes: the no leaves both bushes gone, the
        // yes brings them back.
        offers[0].Callback!(true);
        Assert.Equal(0, world.Clearing.GoneItemsCount);
        world.Hit(0, 100);
        world.Hit(1, 100);
        Assert.True(panel.Object.Active);
        // The list still holds only the first offer: the panel shows again, but nothing new is
        // offered so soon after an answer.
        Assert.Single(offers);
        world.Run(0.1f);

        using var later = new BreakableWorld(world, hoursLater: 9, growsBack: true);
        (offers, _) = ShowOffers(later);
        // After 9 hours the bushes have grown back, so there is nothing to offer until two are
        // broken again.
        Assert.Empty(offers);
        later.Hit(0, 100);
        later.Hit(1, 100);
        Assert.Single(offers);
    }

    [Fact]
    public void A_countdown_of_its_own_begins_when_it_is_asked_to()
    {
        using var world = new BreakableWorld();
        var panel = new BounceNarrativeTween();
        var text = new Text();
        var view = new RestoreTimerUI { TimerUI = new TimerUI { TimerText = text }, BounceNarrativeTween = panel, RestoreButton = new SimpleButtonUI() };
        world.Put(panel, text, view.TimerUI, view, view.RestoreButton);
        view.Initialize();
        foreach (var (key, seconds, isShown) in ((string, int, bool)[])
        [
            ("other", 9, false),
            ("wood:zone:RestoreTimer", 60, true),
            ("wood:zone:RestoreTimer", 900, true),
        ])
        {
            // A request counts only if its key is the zone's name followed by ":RestoreTimer", so
            // "other" shows nothing. The 60 seconds have run for 2 when the loop ends; had the 900
            // replaced them, the text would show minutes.
            world.Get<IMessagingClient>().Publish(new RestoreTimerStarted(key, seconds));
            world.Run(1);
            Assert.Equal(isShown, panel.Object.Active);
        }
        Assert.StartsWith("00:00:5", text.Value); // the second request did not prolong it
        world.Run(60);
        Assert.False(panel.Object.Active);
    }

    /// <summary>Damage 10 and 5 more for each level, half as much again when it is critical.</summary>
    [Theory]
    [InlineData(1, 0, new float[0], 10, BreakableToolDamageType.Base)]
    [InlineData(4, 0, new float[0], 25, BreakableToolDamageType.Base)]
    [InlineData(1, 100, new float[0], 15, BreakableToolDamageType.Critical)]
    [InlineData(4, 100, new float[0], 42, BreakableToolDamageType.Critical)] // 170 % of 25 is 42.5, and a half goes to the even side
    [InlineData(1, 0, new[] { 0.5f, 1f, -3f }, 25, BreakableToolDamageType.Base)]
    public void A_swing_grows_with_the_level_and_its_boosts(int level, float chance, float[] boosts, int damage, BreakableToolDamageType type)
    {
        using var test = new TestWorld();
        // A chance of 0 or 100 takes the luck out of the result, and the limit of 100 does not cut
        // it.
        var config = new DemolitionToolConfig
        {
            BaseDamage = 10,
            ScaleFactor = 5,
            BaseCriticalChance = chance,
            CriticalChanceMaxLimit = 100,
            BaseCriticalIncrease = 150,
            CriticalIncreaseScaleFactor = 10,
            CriticalIncreaseMaxLimit = 250,
        };
        var tool = new ToolService(test.World, new Level(level), config, new());
        // Boosts are added up, not multiplied: 0.5 and 1 give 10 * (1 + 1.5) = 25, where 1.5 * 2
        // would give 30. The -3 is left out of the sum.
        foreach (var boost in boosts) tool.AddDamageMultiplier(boost);
        tool.Override(-1); // the look of the boosted tool does not change what it does
        Assert.Equal((type, damage), (tool.TryGetDamage(out var dealt), dealt));
    }

    [Fact]
    public void A_second_boost_takes_the_place_of_the_first_and_the_own_tool_comes_back_after_it()
    {
        using var ground = new GroundFloor();
        var tool = new ToolService(ground.World, new Level(1), new() { BaseDamage = 10, BaseCriticalChance = 0, CriticalChanceMaxLimit = 0 }, new());
        var boost = new RvDamageMultiply(ground.Get<IMessagingClient>(), tool);
        boost.Initialize();
        // A boost of 1 doubles the damage to 20 for 2 seconds, and the tool level reads -1
        // meanwhile.
        boost.UpdateDamageMultiply(1, 2);
        Assert.Equal((20, -1), After(1));
        // The new boost replaces the old one with 1 second left: 15, not 25. Its own 3 seconds
        // count from here, so it holds after 2 and is over after 4, when damage and level return
        // to 10 and 1.
        boost.UpdateDamageMultiply(0.5f, 3);
        Assert.Equal((15, -1), After(2));
        Assert.Equal((10, 1), After(2));

        (int Damage, int Tool) After(float seconds)
        {
            // Time adds up over the calls, because each one runs the same world further before it
            // reads the tool.
            ground.Test.Run(seconds);
            tool.TryGetDamage(out var damage);
            return (damage, tool.GetLevel());
        }
    }

    /// <summary>
    /// Sets up the timer panel with its controller and returns a list that goes on filling as
    /// offers are published, so a test can look at it again after later blows.
    /// </summary>
    private static (List<ShowRvOfferContainer> Offers, BounceNarrativeTween Panel) ShowOffers(BreakableWorld world)
    {
        List<ShowRvOfferContainer> offers = [];
        // Subscribed before controller.Initialize, so an offer made during that call would be
        // heard too.
        world.Get<IMessagingClient>().Subscribe<ShowRvOfferMessage>(offer => offers.Add(offer.Container), SubscriptionType.Permanent);
        var panel = new BounceNarrativeTween();
        var text = new Text();
        var view = new RestoreTimerView { TimerUI = new TimerUI { TimerText = text }, BounceNarrativeTween = panel };
        var controller = new RestoreTimerController { View = view, RestoreButton = new SimpleButtonUI() };
        world.Put(panel, text, view.TimerUI, view, controller, controller.RestoreButton);
        controller.Initialize();
        return (offers, panel);
    }

    /// <summary>
    /// A player whose level is fixed by the test. Nothing that would raise it has any effect, so
    /// the damage depends only on the number given.
    /// </summary>
    private sealed class Level(int level) : IPlayerLevelService
    {
        public event Action<int>? OnLevelUp { add { } remove { } }

        public int GetLevel() => level;
        public void Initialize() { }
        public void AddStarsToBuffer(int amount) { }
        public void AddStars(int amount) { }
        public bool IsCelebrating => false;
        public bool IsRising => false;
        public int GetRewardsDue(int level) => 0;
        public void MarkRewarded(int level) { }
        public void LandStar() { }
        public void SetLevel(int level) { }
        public int GetStars() => 0;
        public int GetStarsToNextLevel() => 0;
        public float GetProgress() => 0;
    }
}
