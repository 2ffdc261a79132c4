using Content.Art;
using Content.Interface;
using Content.Sounds;

namespace Content.Economy;

/// <summary>How each currency looks, in the order of the panels.</summary>
internal static class Currencies
{
    private static readonly ResourceItemAnimationData Flight = new();

    public static GameResourcesConfig Make(Container game) => new()
    {
        Resources =
        [
            Make(game, CurrencyType.Money, Icon.Coin, "coin", Palette.Gold),
            Make(game, CurrencyType.Gem, Icon.Gem, "gem", Palette.Berry, "gem"),
            Make(game, CurrencyType.Wood, Icon.Wood, "wood", Palette.Oak, "wood"),
            Make(game, CurrencyType.Plank, Icon.Plank, "plank", Palette.Pine, "plank"),
            Make(game, CurrencyType.SkipRv, Icon.SkipToken),
            Make(game, CurrencyType.KeyBarn, Icon.BarnKey, "key", sound: "key"),
            Make(game, CurrencyType.OilCanister, Icon.OilCanister),
            Make(game, CurrencyType.Tools, Icon.Tools, "wrench"),
        ],
    };

    private static CurrencyData Make(
        Container game,
        CurrencyType currency,
        Icon icon,
        string? piece = null,
        uint color = default,
        string sound = "coin") => new()
        {
            CurrencyType = currency,
            Icon = icon.Sprite,
            ReceivedAudioData = game.Get<GameSounds>().World(sound),
            ResourceParticle = color == default ? null : ResourceBursts.Of(currency, color.ToColor()),
            RvResourceParticle = color == default ? null : ResourceBursts.Of(currency, color.ToColor(), size: 1.5f),
            ResourceItem = piece == null ? null : new($"{currency}", one =>
            {
                one.Add(new ResourceItem
                {
                    CurrencyType = currency,
                    AnimationData = Flight,
                    InteractionEntityType = InteractionEntityType.Player | InteractionEntityType.CollectAssistant,
                });
                one.Add(new View(game.Get<Studio>().Kit.Pieces[piece]));
            }),
        };
}
