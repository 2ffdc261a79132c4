/*
 * Builds the table that gives each currency its icon, sound, bursts and item in the world. The
 * public Make lists the currencies and hands each to the private one, which leaves out the bursts
 * where no colour is given and the item where no piece is named. Sounds are fetched while the
 * table is built, so the container must be able to give GameSounds by then.
 */
using Content.Art;
using Content.Interface;
using Content.Sounds;

namespace Content.Economy;

/// <summary>How each currency looks, in the order of the panels.</summary>
internal static class Currencies
{
    private const InteractionEntityType Collectors = InteractionEntityType.Player | InteractionEntityType.CollectAssistant;

    /// <summary>
    /// One instance serves the items of all currencies, so a change to it reaches them all.
    /// </summary>
    private static readonly ResourceItemAnimationData Flight = new();

    /// <summary>
    /// Tools, for example, has a piece but no colour: it gets an item and no bursts, and keeps the
    /// default coin sound.
    /// </summary>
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

    /// <param name="piece">What it looks like in the world, if it is ever seen there.</param>
    /// <param name="color">Of the bits in which it jumps out of things, if it does.</param>
    private static CurrencyData Make(Container game, CurrencyType currency, Icon icon, string? piece = null, uint? color = null, string sound = "coin") => new()
    {
        CurrencyType = currency,
        Icon = icon.Sprite,
        ReceivedAudioData = game.Get<GameSounds>().World(sound),
        ResourceParticle = color == null ? null : ResourceBursts.Of(currency, color.Value.ToColor()),
        RvResourceParticle = color == null ? null : ResourceBursts.Of(currency, color.Value.ToColor(), size: 1.5f),
        ResourceItem = piece == null ? null : Item(game, currency, piece),
    };

    private static Template Item(Container game, CurrencyType currency, string piece) => new($"{currency}", one => one.With(
        new ResourceItem { CurrencyType = currency, AnimationData = Flight, InteractionEntityType = Collectors },
        new View(game.Get<Studio>().Kit.Pieces[piece])));
}
