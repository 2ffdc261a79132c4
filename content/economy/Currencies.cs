using Content.Art;
using Content.Art.Pieces;

/// <summary>How each currency looks, in the order of the panels.</summary>
internal static class Currencies
{
    private static readonly ResourceItemAnimationData Flight = new();

    public static GameResourcesConfig Make(Container game) => new()
    {
        Resources =
        [
            Make(game, CurrencyType.Money, "coin", Palette.Gold),
            Make(game, CurrencyType.Gem, "gem", Palette.Berry),
            Make(game, CurrencyType.Wood, "wood", Palette.Oak),
            Make(game, CurrencyType.Plank, "plank", Palette.Pine),
            Make(game, CurrencyType.SkipRv),
            Make(game, CurrencyType.KeyBarn, "key"),
            Make(game, CurrencyType.OilCanister),
            Make(game, CurrencyType.Tools, "wrench"),
        ],
    };

    private static CurrencyData Make(Container game, CurrencyType currency, string? piece = null, uint color = default) => new()
    {
        CurrencyType = currency,
        ResourceParticle = color == default ? null : ResourceBursts.Of(currency, color.ToColor()),
        ResourceItem = piece == null ? null : new($"{currency}", one =>
        {
            one.Add(new ResourceItem
            {
                CurrencyType = currency, AnimationData = Flight, InteractionEntityType = InteractionEntityType.Player | InteractionEntityType.CollectAssistant,
            });
            one.Add(new View(game.Get<PieceArt>()[piece]));
        }),
    };
}
