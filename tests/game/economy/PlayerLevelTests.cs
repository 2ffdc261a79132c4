/// <summary>A player's way from star to star. Levels end at 5, 12 and 20 stars.</summary>
public class PlayerLevelTests
{
    [Fact]
    public void More_stars_than_a_burst_holds_are_all_counted()
    {
        using var game = new EconomyWorld();
        var level = game.Get<IPlayerLevelService>();
        // Whatever is shown is landed at once, so the total must come to 5000 even if one icon
        // stands for several stars or some get none.
        game.Get<IMessagingClient>().Subscribe<OnStarUIVisualizeMessage>(_ => level.LandStar(), SubscriptionType.Permanent);
        game.Get<IStarService>().Collect(5000, game.Put());
        game.Run(3);
        Assert.Equal(5000, level.GetStars());
    }

    [Fact]
    public void A_level_that_comes_just_before_the_card_of_the_last_one_gets_its_card_too()
    {
        List<string> cards = [];
        using var game = new EconomyWorld(bind: game =>
        {
            game.BindExisting(Silent.Of<IToolService>());
            // The names of the calls made on the card are collected, so that its openings can be
            // counted afterwards.
            game.BindExisting(Silent.Of<ILevelUpUI>(cards.Add));
        });
        var level = game.Get<IPlayerLevelService>();
        var bar = new SliderProgressBar();
        var flights = new UIParticleAnimator { ParticleTemplate = new("none", static _ => { }), Holder = game.Put() };
        var display = new ToolLevelUI { Icon = new("Star"), ProgressBar = bar, LevelTMP = new(), ToolIconIMG = new(), ParticleAnimator = flights };
        game.Put(new Rectangle(), bar, display);
        display.Initialize();
        level.AddStars(5);
        game.Run(1);
        // 5 + 11 = 16 stars reach level 3, and the bar stands at (16 - 12) / (20 - 12) = 0.5. Both
        // levels must open a card, though the second comes only a second after the first.
        level.AddStars(11);
        game.Run(3);
        Assert.Equal((2, 0.5f), (cards.Count(call => call == nameof(ILevelUpUI.Show)), bar.Value));
    }

    [Fact]
    public void Stars_make_levels_and_none_is_lost_on_its_way()
    {
        Dictionary<string, byte[]> stored;
        using (var game = new EconomyWorld())
        {
            var level = game.Get<IPlayerLevelService>();
            List<int> levels = [];
            level.OnLevelUp += levels.Add;
            (int Stars, int Level, float Progress, int Missing)[] steps = [(4, 1, 0.8f, 1), (1, 2, 0, 7), (2, 2, 2 / 7f, 5), (8, 3, 3 / 8f, 5), (9, 3, 1, 0)];
            // The steps add up to 4, 5, 7, 15 and 24 stars. At 7 the progress is 2 of the 7 stars
            // between 5 and 12. 24 is past the last end, so level 3 stays, full and with none
            // missing.
            foreach (var (stars, expected, progress, missing) in steps)
            {
                level.AddStars(stars);
                Assert.Equal((expected, progress, missing), (level.GetLevel(), level.GetProgress(), level.GetStarsToNextLevel()));
            }
            Assert.Equal([2, 3], levels);
            // Setting a level also sets the stars to its beginning, here from 24 back to 5.
            level.SetLevel(2);
            Assert.Equal((2, 5), (level.GetLevel(), level.GetStars()));

            var landed = 0;
            game.Get<IMessagingClient>().Subscribe<OnStarUIVisualizeMessage>(_ =>
            {
                // Ten icons are told of, but only the first four land, so the count is 5 + 4 = 9.
                if (landed++ < 4) level.LandStar();
            }, SubscriptionType.Permanent);
            game.Get<IStarService>().Collect(10, game.Put());
            game.Run(3);
            Assert.Equal((10, 9), (landed, level.GetStars())); // the last six icons are still flying
            stored = game.Saves.Stored;
        }
        using var next = new EconomyWorld(stored);
        var again = next.Get<IPlayerLevelService>();
        // The stored count already holds all ten stars, landed or not: 5 + 10 = 15.
        Assert.Equal((3, 15), (again.GetLevel(), again.GetStars()));
        again.LandStar(); // an icon that comes too late
        Assert.Equal(15, again.GetStars());

        List<int> celebrated = [];
        next.Get<IMessagingClient>().Subscribe<PlayerLevelUpMessage>(message => celebrated.Add(message.Args.Level), SubscriptionType.Permanent);
        foreach (var name in (string[])["Ranch", "Forest"])
        {
            next.World.Scenes.Know(new EmptyScene(name));
            next.World.Routines.Start(next.Get<SceneLoader>().LoadScene(name));
            next.Run(1);
            // The reward is taken after the first scene, so the second must not celebrate level 3
            // again.
            again.MarkRewarded(3);
        }
        Assert.Equal([3], celebrated); // as soon as there is a display that can show it, and no more once its reward is taken
    }

    [Fact]
    public void Each_level_has_its_reward_however_quickly_the_next_one_comes()
    {
        using var game = new EconomyWorld();
        var level = game.Get<IPlayerLevelService>();
        level.SetLevel(2);
        level.SetLevel(3);
        // Level 3 comes before the reward of level 2 was taken, so two rewards are due up to level
        // 3 and one up to level 2.
        Assert.Equal((1, 2), (level.GetRewardsDue(2), level.GetRewardsDue(3)));

        level.MarkRewarded(2); // its card was still open
        // Stored is renewed only at the end of a frame, so without this step the next world would
        // not know of the reward taken.
        game.Step();
        using var next = new EconomyWorld(game.Saves.Stored);
        var again = next.Get<IPlayerLevelService>();
        Assert.Equal(1, again.GetRewardsDue(3));
        again.MarkRewarded(3);
        Assert.False(again.IsCelebrating);
    }
}
