/*
 * Describes the chain of gifts as data: two panel templates, one for free gifts and one for paid,
 * and the nodes in their order. Make fills the list through Free and Paid, which both start from
 * Node and change only what differs. GiftPanel builds the panels, and ShopCards.Chain puts the
 * bundle on a card whose text also says there are eight, so a change in number concerns both.
 */
using Content.Interface;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>The shop's chain: eight gifts, of which four are free.</summary>
internal static class RanchGifts
{
    /// <summary>
    /// One shine shared by the paid gifts. Its edge takes the panel's own corner radius so that it
    /// follows the outline.
    /// </summary>
    private static readonly BundleRewardVFXData Gleam = new(new("Gleam", static one =>
        one.Full().With(new Shine { EdgeWidth = 5, EdgeRadius = GiftPanel.Radius }, new EffectTweener { PlayOnEnable = true })));

    public static ChainBundleData Make(PurchaseServiceConfig products, AudioData chime) => new()
    {
        UniqueID = "ranch_gifts",
        BundleRewardFreePrefab = GiftPanel.Make("FreeGift", static () => ShopCards.FreeButton("claim_gift"), chime),
        BundleRewardPaidPrefab = GiftPanel.Make("PaidGift", static () => ShopCards.StoreButton("gift"), chime),
        Nodes =
        [
            Free("gift_1", "Gems to welcome you", CurrencyType.Gem, 5),
            Free("gift_2", "A token that skips an album photo", CurrencyType.SkipRv, 1),
            Paid("gift_3", "Gems, and two skip tokens", products[PurchasingObjects.ChainOffer1], Icon.SkipToken),
            Free("gift_4", "Gems to thank you", CurrencyType.Gem, 10),
            Paid("gift_5", "Gems, and five skip tokens", products[PurchasingObjects.ChainOffer2], Icon.SkipToken),
            Free("gift_6", "Skip tokens for the road", CurrencyType.SkipRv, 2),
            Paid("gift_7", "A rare horse", products[PurchasingObjects.ChainOffer3]) with { PictureSize = GiftPanel.Window }, // a portrait has a frame
            Paid("gift_8", "Gems, and 10% more ranch coins", products[PurchasingObjects.ChainOffer4], Icon.Income),
        ],
    };

    /// <summary>
    /// The id serves twice, for the node and for the item it grants.
    /// </summary>
    private static BundleNode Free(string id, string title, CurrencyType currency, int amount) => Node(id, title, BundleNodeType.Free, Green) with
    {
        HasVFX = false,
        IdentifiedPurchasableItemData = new(id, new PurchasableItemHardCurrencyData(new(currency, amount))),
    };

    /// <summary>
    /// Without an extra icon the sprite stays null, and the panel then paints no badge in the
    /// corner of its picture.
    /// </summary>
    private static BundleNode Paid(string id, string title, BriskoPurchasableProductData product, Icon? extra = null) =>
        Node(id, title, BundleNodeType.Paid, Plum) with { BundleRewardVFXData = Gleam, BriskoPurchasableProductData = product, ExtraIcon = extra?.Sprite };

    /// <summary>
    /// Tone tells the kinds apart, green for free and plum for paid. The inactive style, with its
    /// glow at 3 instead of 8, serves both locked and claimed gifts, since GiftPanel asks for the
    /// active one only while a gift can be had.
    /// </summary>
    private static BundleNode Node(string id, string title, BundleNodeType type, Tone tone) => new()
    {
        UniqueID = id,
        Type = type,
        HeaderText = title,
        BundleRewardActiveStyleData = new(Paper, tone.Bottom, tone.Top.WithOpacity(0.45f)) { GlowOutlineIntensity = 8, GlowOutlineColor = Honey.Top },
        BundleRewardInactiveStyleData = new(PaperLow, tone.Bottom.WithOpacity(0.75f), Well) { GlowOutlineIntensity = 3, GlowOutlineColor = Line },
    };
}
