/*
 * Drives the purchase service against a fake store that answers only when told to, then checks
 * goods, callbacks and messages. Each test starts with Open, which builds a game selling one
 * product made of the given items, initialises the service and logs its messages in _told.
 * PurchaseProduct then leaves a callback with the store, and Answer calls it with a status. The
 * tests of remote configuration bypass the store: Amounts builds the items from a product and a
 * remote form and reads their values.
 */
using System.Text.Json;

/// <summary>What the store sells arrives once, and nothing that goes wrong leaves it closed.</summary>
public sealed class PurchaseTests : IDisposable
{
    /// <summary>
    /// Serves as the product's Id and, for the payment button, as the PlacementName that selects
    /// what is bought.
    /// </summary>
    private const string Pack = nameof(PurchasingObjects.ChainOffer1);

    private readonly FakeStore _store = new();
    private readonly List<string> _told = [];
    /// <summary>
    /// Null until Open, so a test that skipped it would fail in Dispose as well.
    /// </summary>
    private EconomyWorld _game = null!;

    private IPurchaseService Purchases => _game.Get<IPurchaseService>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Goods_come_first_then_the_buyer_hears_of_them_then_everybody()
    {
        Open(Money(100), Wood(5));
        // The wallet is read inside the callback, so "100 5" proves that both goods had arrived
        // before the buyer was told.
        Purchases.PurchaseProduct(Pack, isBought => _told.Add($"buyer {isBought} {Count(CurrencyType.Money)} {Count(CurrencyType.Wood)}"));
        _store.Answer(TransactionStatus.Success);
        Assert.Equal(["requested", "buyer True 100 5", "purchased True"], _told);
    }

    [Fact]
    public void A_store_that_asks_sells_nothing_else_meanwhile()
    {
        Open(Money(100));
        // The second call is turned down at once with False and sends no "requested", while the
        // first is still waiting for its answer.
        for (var i = 0; i < 2; i++) Purchases.PurchaseProduct(Pack, isBought => _told.Add($"buyer {isBought}"));
        _store.Answer(TransactionStatus.Success);
        Assert.Equal(["requested", "buyer False", "buyer True", "purchased True"], _told);
    }

    [Fact]
    public void Who_presses_three_buttons_before_a_store_that_never_asks_has_answered_gets_all_three()
    {
        Open(Money(100));
        // With such a store the presses queue up. Each "requested" after the first follows the
        // previous "purchased True", so one purchase is out at a time and each Answer settles the
        // current one.
        _store.AsksFirst = false;
        for (var i = 0; i < 3; i++) Purchases.PurchaseProduct(Pack, isBought => _told.Add($"buyer {isBought}"));
        for (var i = 0; i < 3; i++) _store.Answer(TransactionStatus.Success);
        Assert.Equal([.. Enumerable.Repeat<string[]>(["requested", "buyer True", "purchased True"], 3).SelectMany(static one => one)], _told);
        Assert.Equal((300, false), (Count(CurrencyType.Money), Purchases.IsPendingPayment));
    }

    [Fact]
    public void A_multiplier_for_all_scenes_counts_in_each_of_them()
    {
        Open(new PurchasableItemGlobalIncomeMultiplierData(new(true, BusinessType.None, CurrencyType.Money, 1.5f)));
        var income = _game.Get<IIncomeService>();
        // A purchase without a buyer callback is allowed.
        Purchases.PurchaseProduct(Pack, null);
        _store.Answer(TransactionStatus.Success);
        // 100 times 1.5 gives 150, and the same in both scenes, since the multiplier is not tied
        // to one.
        Assert.All(["Ranch", "Garden"], scene => Assert.Equal(150, income.GetAdjustedIncomeAmount(scene, BusinessType.None, CurrencyType.Money, 100)));
    }

    [Fact]
    public void An_item_or_a_buyer_that_fails_costs_neither_the_other_goods_nor_the_store()
    {
        // The failing item stands before the money, so the 100 arrives only if its failure does
        // not stop the rest. Item and buyer together leave two errors, and the purchase still
        // counts as a success.
        Open(new PurchasableItemHorseData(default), Money(100));
        Purchases.PurchaseProduct(Pack, _ => throw new InvalidOperationException("gone"));
        _store.Answer(TransactionStatus.Success);
        Assert.Equal((100, false, 2), (Count(CurrencyType.Money), Purchases.IsPendingPayment, _game.TakeErrors().Length));
        Assert.Contains("purchased True", _told);
    }

    [Fact]
    public void A_payment_button_is_free_again_after_a_refusal_and_waits_for_its_owner_after_a_purchase()
    {
        Open(Money(100));
        var touch = new FakeTouch();
        var price = new Text();
        var data = new PaymentRewardButtonClickLogicData { PriceText = price };
        var button = new RewardButtonUI { Type = ButtonType.Payment, PlacementName = Pack, ClickLogicData = data };
        _game.Put(touch, button);
        button.Initialize();
        // After a cancellation the button can be pressed again by itself. After a success it stays
        // blocked until Release is called and the button is shown again.
        foreach (var (status, money, isFree) in new[] { (TransactionStatus.Cancelled, 0, true), (TransactionStatus.Success, 100, false) })
        {
            touch.Press();
            Assert.False(touch.Interactable);
            _store.Answer(status);
            _game.Run(1);
            Assert.Equal((money, isFree), (Count(CurrencyType.Money), touch.Interactable));
        }
        ((PaymentRewardButtonClickLogic)button.ClickLogic!).Release();
        button.Show();
        Assert.Equal((true, "3.00 EUR"), (touch.Interactable, price.Value));
        Assert.Single(_game.TakeErrors());
    }

    [Theory]
    [InlineData(false, false, 50)]
    [InlineData(true, false, 1500)]
    [InlineData(true, true, 1000)]
    public void An_amount_may_grow_with_the_dearest_price(bool isScalable, bool hasMax, int expected)
    {
        Open(new PurchasableItemHardCurrencyData(new(CurrencyType.Money, 50, isScalable, 0.1f, hasMax, 1000)));
        _game.Spending.SetEnableSpendArea("barn", true);
        _game.Spending.AddResource("barn", CurrencyType.Money, 12_000);
        // Bought directly from the item, without the store. "0" is the id that Make gives to the
        // first item.
        Purchases.GetPurchasableItem(Pack, "0")!.Purchase();
        Assert.Equal(expected, Count(CurrencyType.Money));
    }

    [Theory]
    [InlineData("""{"PurchasableItems":[{"Id":"1","Properties":"{\"CurrencyType\":2,\"PlaceValue\":9}"},{"Id":"x"}]}""", 100, 9, 0)]
    [InlineData("""{"PurchasableItems":[{"Id":"1","Properties":"{\"CurrencyType\":2}"}]}""", 100, 0, 0)]
    [InlineData("""{"PurchasableItems":[{"Id":"0","Properties":"{\"PlaceValue\":1}"},{"Id":"1","Properties":"{"}]}""", 100, 5, 1)]
    [InlineData("<html>", 100, 5, 1)]
    [InlineData("", 100, 5, 1)]
    public void A_remote_form_replaces_whole_items_unless_it_cannot_be_read(string form, int money, int wood, int errors)
    {
        Open();
        Assert.Equal([money, wood], Amounts(Make([Money(100), Wood(5)], "pack"), new() { ["pack"] = form }));
        Assert.Equal(errors, _game.TakeErrors().Length);
    }

    [Fact]
    public void A_product_that_a_fetched_configuration_leaves_out_is_reported_and_sold_as_authored()
    {
        Open();
        var product = Make([Money(7)], "pack");
        // An empty configuration means nothing was fetched, which is no error. Once it holds any
        // other product, the absence of "pack" is reported, and the authored 7 is sold either way.
        Assert.Equal([7], Amounts(product, []));
        Assert.Empty(_game.TakeErrors());
        Assert.Equal([7], Amounts(product, new() { ["another"] = "" }));
        Assert.Equal("Remote config is missing", Assert.Single(_game.TakeErrors()));
    }

    [Fact]
    public void The_written_remote_form_sells_what_was_authored()
    {
        Open();
        var written = JsonSerializer.Deserialize<RemoteGameConfig>(Make([Money(7), Wood(8)], "pack").WriteRemoteConfig())!;
        // Authored here as 1 and 1, so 7 and 8 can only come from the written form.
        Assert.Equal([7, 8], Amounts(Make([Money(1), Wood(1)], "pack"), written));
    }

    private static PurchasableItemHardCurrencyData Money(int amount) => new(new(CurrencyType.Money, amount));

    private static PurchasableItemHardCurrencyData Wood(int amount) => new(new(CurrencyType.Wood, amount));

    /// <summary>
    /// Items get their position as id, "0", "1" and so on, which the remote forms refer to. Leaving
    /// out the remote key switches remote configuration off for the product.
    /// </summary>
    private static BriskoPurchasableProductData Make(PurchasableItemData[] items, string remote = "") => new()
    {
        Id = Pack,
        PurchaseObject = PurchasingObjects.ChainOffer1,
        IdentifiedPurchasableItemsData = [.. items.Select((item, i) => new IdentifiedPurchasableItemData($"{i}", item))],
        IsUseRemoteConfig = remote != "",
        RemoteConfig = remote,
    };

    private int Count(CurrencyType currency) => int.Parse($"{_game.Wallet.GetCount(currency)}");

    /// <summary>
    /// Works for currency items only, as the cast would throw on others. Select is lazy, so the
    /// values are read when the caller's assertion goes through them.
    /// </summary>
    private IEnumerable<int> Amounts(PurchasableProductData product, RemoteGameConfig remote) =>
        new PurchasableProductFactory(_game.World.Log, () => remote)
            .Create(product, _game.Get<IPurchasableItemFactory>())
            .Select(item => ((PurchasableItemHardCurrencyProperties)item.Properties).PlaceValue);

    private void Open(params PurchasableItemData[] items)
    {
        _game = new(bind: game =>
        {
            game.BindExisting(game.Get<World>().Log);
            game.BindExisting(new AnalyticsEvents());
            game.BindExisting(Silent.Of<IStableService>());
            game.Bind<RewardButtonClickLogicFactory>();
            // The store and the purchase services live in a child container; the two BindMade
            // calls below hand its services to the outer game, where the tests and the reward
            // buttons look for them.
            var sales = game.Child("sales");
            sales.BindExisting<IStore>(_store);
            new PurchaseServiceInstaller { Config = _ => new() { PurchasableProductsData = [Make(items)] } }.Install(sales);
            game.BindMade(_ => sales.Get<IPurchaseService>());
            game.BindMade(_ => sales.Get<IPurchasableItemFactory>());
        });
        Purchases.Initialize();
        // Initialisation has to be finished already at this point, because the tests buy straight
        // away without waiting.
        Assert.True(Purchases.OnInitialized().IsCompletedSuccessfully);
        var messages = _game.Get<IMessagingClient>();
        messages.Subscribe<ProductPurchaseRequestedMessage>(_ => _told.Add("requested"), SubscriptionType.Permanent);
        messages.Subscribe<ProductPurchasedMessage>(message => _told.Add($"purchased {message.IsSuccess}"), SubscriptionType.Permanent);
    }

    private sealed class FakeStore : IStore
    {
        /// <summary>
        /// Keeps only the latest purchase's callback, so Answer always settles the last one the
        /// store was given and throws when there was none.
        /// </summary>
        private Action<TransactionStatus>? _answer;

        public bool AsksFirst { get; set; } = true;

        /// <summary>
        /// Every product costs 3 EUR, the source of the "3.00 EUR" on the payment button.
        /// </summary>
        public StoreProduct GetProduct(PurchasingObjects key) => new(key, 3, "EUR");

        public void BuyProduct(PurchasingObjects key, Action<PurchaseResult> onEnd) => _answer = status => onEnd(new(GetProduct(key), status, "1", ""));

        public void Answer(TransactionStatus status) => _answer!(status);
    }
}
