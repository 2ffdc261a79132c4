/// <summary>What a press costs, and that a reward comes only with a paid one.</summary>
public sealed class RewardButtonTests : IDisposable
{
    private readonly FakeVideos _videos = new();
    private readonly EconomyWorld _game;
    private readonly List<string> _told = [];
    /// <summary>
    /// Becomes IsAccepted in Offer, so false plays a game in which no gem offer can open.
    /// </summary>
    private bool _sellsGems = true;

    public RewardButtonTests()
    {
        _game = new(bind: game =>
        {
            game.BindExisting(new AnalyticsEvents());
            game.BindExisting<IRewardedVideos>(_videos);
            game.Bind<IGameAdvertisementService, GameAdvertisementService>();
            game.Bind<SkipTokens>();
            game.Bind<RewardButtonClickLogicFactory>();
        });
        // Offers and popups are written to the same list as "paid", so one assertion shows what
        // each press led to and in which order.
        _game.Get<IMessagingClient>().Subscribe<ShowRvOfferMessage>(Offer, SubscriptionType.Permanent);
        _game.Get<IMessagingClient>().Subscribe<ShowPopUpRequest>(popUp => _told.Add($"{popUp.MessageType}"), SubscriptionType.Permanent);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Gems_are_taken_as_long_as_there_are_enough()
    {
        var touch = Put(new RewardButtonUI { Type = ButtonType.Gem, ClickLogicData = new GemRewardButtonClickLogicData { GemPrice = 15 } });
        touch.Press();
        // Ignored because no time has passed since the first press: of 30 gems only 15 are spent.
        touch.Press(); // too soon
        Assert.Equal((15, "paid"), (_game.Wallet.GetCount(CurrencyType.Gem), string.Join(' ', _told)));
        _game.Run(1);
        touch.Press();
        Assert.Equal((0, false), (_game.Wallet.GetCount(CurrencyType.Gem), touch.Interactable));
        // With 0 gems the button looks disabled but still reacts, asking for the gem offer instead
        // of paying.
        touch.Press();
        Assert.Equal(["paid", "paid", "GemOffer"], _told);
        _sellsGems = false;
        touch.Press();
        Assert.Equal("TextMessage", _told[^1]); // why nothing opens
        _game.Wallet.AddResource(new(CurrencyType.Gem, 15));
        // The new gems alone make the button usable again, without a press or a new Show.
        Assert.True(touch.Interactable);
    }

    [Fact]
    public void A_token_takes_the_place_of_a_video()
    {
        var touch = Put(new RewardButtonUI { Type = ButtonType.RV });
        _game.Wallet.AddResource(new(CurrencyType.SkipRv, 1));
        touch.Press();
        // The token pays for the press, so no video is shown.
        Assert.Equal((0, "paid"), (_videos.Shown, string.Join(' ', _told)));
        // Both rounds show a video, but only the one watched to the end pays: two shown, one more
        // "paid".
        foreach (var isWatched in (bool[])[false, true])
        {
            _game.Run(1);
            touch.Press();
            _videos.End(isWatched);
        }
        Assert.Equal((2, "paid paid"), (_videos.Shown, string.Join(' ', _told)));
        _game.Run(1);
        _videos.IsRewardedVideoAvailable = false;
        touch.Press();
        Assert.Equal("paid paid NoInternetConnection", string.Join(' ', _told));
    }

    [Fact]
    public void Some_buttons_work_only_so_often_a_day()
    {
        var button = new RewardButtonUI { PlacementName = "gift" };
        var limiter = new DailyButtonUsesLimiter { Button = button, MaxUsesPerDay = 2 };
        var touch = Put(button, limiter);
        limiter.Initialize();
        // Initialising twice must not count each use twice, or the limit of 2 would be reached
        // after a single press.
        limiter.Initialize(); // a screen that opens again
        for (var i = 0; i < 4; i++)
        {
            touch.Press();
            _game.Run(1);
        }
        // Two of the four presses pay; the rest are over the daily limit.
        Assert.Equal(["paid", "paid"], _told);
        _game.World.Clock.Shift(TimeSpan.FromDays(1));
        _game.Run(11);
        // Switching the object off and on stands for reopening the screen, after which the new
        // day's uses are available.
        button.Object.Active = false;
        button.Object.Active = true;
        touch.Press();
        Assert.Equal(3, _told.Count);
        _game.World.Clock.Shift(TimeSpan.FromDays(1)); // while its screen is open
        _game.Run(11);
        touch.Press();
        // The count began again from zero on the new day without reopening, so this press makes it
        // 1 and the button stays usable.
        Assert.Equal((1, true), (limiter.UsesToday, touch.Interactable));
    }

    private void Offer(ShowRvOfferMessage offer)
    {
        // The offer is logged even when refused, which is why the test sees the text message after
        // it as the last entry.
        offer.Container.IsAccepted = _sellsGems;
        _told.Add($"{offer.WindowType}");
    }

    private FakeTouch Put(RewardButtonUI button, params Component[] others)
    {
        var touch = new FakeTouch();
        // The touch shares the object with the button and has to be there before Initialize.
        _game.Put([touch, button, .. others]);
        button.Initialize();
        button.OnRewardClicked += _ => _told.Add("paid");
        return touch;
    }
}
