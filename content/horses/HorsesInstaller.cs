using Content.Art;
using Content.Interface;
using Content.Sounds;

namespace Content.Horses;

/// <summary>Everything that the whole game knows about horses. Their looks are put together when the first one is to be seen.</summary>
public sealed class HorsesInstaller : IInstaller
{
    internal static readonly HorseIconServiceConfig Portraits = new()
    {
        PreviewHorseTemplate = game => game.Get<HorseTemplates>().Portrait,
        FallbackSprite = Icon.Horse.Sprite,
    };

    private static readonly IInstaller[] Services =
    [
        new StableServiceInstaller { Icons = HorseBadges.All },
        new BreedingServiceInstaller { Config = Foals.Breeding },
        new GrowingServiceInstaller { Config = Foals.Growing },
        new RarityServiceInstaller { Config = new() { Rarities = HorseRarities.All } },
        new StatServiceInstaller { StatsData = HorseStats.Sets, ModifiersData = HorseStats.Traits, UpgradesData = HorseStats.Gains },
        new ExperienceServiceInstaller { Config = new() { ExperienceRVMultiplier = 0.5f } }, // petting and brushing are free, so a meal does more
        new StableMarketServiceInstaller
        {
            Config = new()
            {
                // A meal is a treat at every time of the story. Whoever sells a horse gets back part of what it has eaten, so guests pay better.
                FeedBaseCost = 50,
                FeedGrowth = 1.3f,
                SellBaseCost = 60,
                SellExponent = 2,
                RarityMultipliers = new Dictionary<Rarity, float>
                {
                    [Rarity.Common] = 1,
                    [Rarity.Uncommon] = 1.25f,
                    [Rarity.Rare] = 1.5f,
                    [Rarity.Epic] = 2,
                    [Rarity.Legendary] = 3,
                },
            },
        },
        new HorseStyleGeneratorServiceInstaller(),
        new HorseIconServiceInstaller { Config = Portraits },
    ];

    public void Install(Container container)
    {
        container.Install(Services);
        container.BindMade(game => new HorsePieces(game.Get<Studio>().Kit.Horses, game.Get<Studio>().Kit.Pieces, game.Get<World>().Log));
        container.BindMade(game => new HorseTemplates(game.Get<Studio>().Kit.Horses.Template(), game.Get<GameSounds>(), game.Get<Studio>().Kit));
        container.BindMade(game => game.Get<HorsePieces>().Config);
        container.BindExisting(HorseTips.All);
        container.Bind<HorseStyles>();
        container.Bind<NamedHorses>();
        container.Bind<StablePreview>();
    }
}
