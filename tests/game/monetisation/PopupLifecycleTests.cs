/*
 * Moves a simulated clock past an offer's rounds and checks which state it is in and how many
 * hours are left. Start builds a game from stored saves and an hour offset, so a restart is
 * Dispose followed by another Start with the first game's saves; BeAway lets time pass inside one
 * running game. A test may replace _game, so Service and Now look it up on each read.
 */
using static GameCore.Gameplay.Advertisement.PopupLifecycle.PopupLifecycleState;

/// <summary>An offer that is open for two hours and then stays away for three, with and without the game running.</summary>
public sealed class PopupLifecycleTests : IDisposable
{
    private const RvOfferWindowType Kind = RvOfferWindowType.NoAdsPack;

    private EconomyWorld _game = Start(null, 0);

    private IPopupLifecycleService Service => _game.Get<IPopupLifecycleService>();

    /// <summary>
    /// Rounded to a tenth of an hour so that the moments spent in Run do not show; 0 stands for no
    /// running timer.
    /// </summary>
    private (PopupLifecycleState State, double Hours) Now =>
        (Service.GetState(Kind), Service.TryGetActiveTimer(Kind, out var timer) ? Math.Round(timer.RemainTime.TotalHours, 1) : 0);

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0.5, Active, 1.5)]
    [InlineData(3, Inactive, 2)]
    [InlineData(7, Ready, 0)]
    [InlineData(-500, Active, 2)]
    public void Time_counts_while_the_game_is_closed(double hoursLater, PopupLifecycleState state, double hoursLeft)
    {
        Service.Activate(Kind);
        _game.Run(1);
        _game.Dispose();
        _game = Start(_game.Saves.Stored, hoursLater);
        Assert.Equal((state, hoursLeft), Now);
    }

    [Fact]
    public void A_round_that_was_cut_short_leaves_nothing_behind_for_the_next()
    {
        Service.Activate(Kind);
        // Completing the window ends the open phase early and starts the full three hours away.
        // After the next activation one hour leaves 1 of 2, so nothing of the first round was
        // carried over.
        _game.Get<IMessagingClient>().Publish(new RvOfferWindowCompletedMessage(Kind, ButtonType.RV));
        Assert.Equal((Inactive, 3), Now);
        BeAway(4);
        Assert.Equal((Ready, 0), Now);
        Service.Activate(Kind);
        BeAway(1);
        Assert.Equal((Active, 1), Now);
        foreach (var (isBought, state) in new[] { (false, Active), (true, Inactive) })
        {
            // "pack" is tied to this window in the external purchase entries. A failed purchase
            // leaves the offer open; a successful one sends it away.
            _game.Get<IMessagingClient>().Publish(new ProductPurchasedMessage("pack", isBought));
            Assert.Equal(state, Now.State);
        }
    }

    [Fact]
    public void Of_two_open_offers_the_older_one_is_shown_until_it_ends()
    {
        PopupLifecycleSlotView[] slots = [new(Kind, _game.Put()), new(RvOfferWindowType.VipPack, _game.Put())];
        var group = new PopupLifecycleButtonGroupController { Slots = slots };
        _game.Put(group);
        group.Initialize();
        // Activated first although its slot is second, so the choice follows age and not slot
        // order.
        Service.Activate(RvOfferWindowType.VipPack);
        Service.Activate(Kind);
        Assert.Equal([false, true], slots.Select(slot => slot.AvailableState.Active));
        Service.ForceSetState(RvOfferWindowType.VipPack, Inactive, PopupLifecycleReason.Forced);
        Assert.Equal([true, false], slots.Select(slot => slot.AvailableState.Active));
    }

    private static EconomyWorld Start(Dictionary<string, byte[]>? stored, double hoursLater)
    {
        var entry = new PopupLifecycleEntry(Kind, Ready, TimeSpan.FromHours(2), TimeSpan.FromHours(3));
        var config = new PopupLifecycleConfig
        {
            Entries = [entry, entry with { WindowType = RvOfferWindowType.VipPack }],
            ExternalPurchaseEntries = [new(Kind, new() { Id = "pack", IdentifiedPurchasableItemsData = [] })],
        };
        var game = new EconomyWorld(stored, hoursLater, new PopupLifecycleInstaller(_ => config).Install);
        game.Get<IPopupLifecycleService>().Initialize();
        return game;
    }

    private void BeAway(double hours)
    {
        _game.World.Clock.Shift(TimeSpan.FromHours(hours));
        _game.Run(11);
        // A ready offer has no timer, so there may be nothing to synchronise.
        if (Service.TryGetActiveTimer(Kind, out var timer)) timer.SyncTimeAfterPause(0);
    }
}
