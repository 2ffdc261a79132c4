/*
 * Fills the game's container with the services for money, levels, stars and income by running
 * their installers in turn, with settings handed over beforehand where an installer takes them.
 */
using Content.Art.Effects;
using Content.Places;
using Content.Tables;

namespace Content.Economy;

/// <summary>Money, prices, stars and everything that earns.</summary>
internal sealed class EconomyInstaller : IInstaller
{
    public void Install(Container game)
    {
        game.BindExisting(Basin.Settings);
        new GameResourcesServiceInstaller { ResourceConfig = Currencies.Make(game) }.Install(game);
        new PlayerLevelServiceInstaller { LevelUpData = PlayerLevels.All }.Install(game);
        new StarServiceInstaller { StarParticle = EconomyEffects.Stars }.Install(game);
        new ParticleProcessorInstaller().Install(game);
        new CurrencySpenderInstaller { CurrencySpenderData = EconomyTuning.Spender }.Install(game);
        new ResourceSpendingServiceInstaller().Install(game);
        new IncomeServiceInstaller().Install(game);
        new OfflineIncomeServiceInstaller { Config = Absence.Make() }.Install(game);
        // PaidPlaces gets this from the container and looks up by mission what a SpendArea
        // charges.
        game.Bind<Prices>();
    }
}
