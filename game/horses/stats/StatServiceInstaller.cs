/*
 * Binds IStatService to StatService with the three authored tables; the World it also takes is not
 * passed here.
 */
namespace GameCore.Gameplay.Breeding;

public sealed class StatServiceInstaller : IInstaller
{
    public required StatsData StatsData { get; init; }
    public required ModifiersData ModifiersData { get; init; }
    public required UpgradesData UpgradesData { get; init; }

    public void Install(Container container) =>
        container.Bind<IStatService, StatService>().With(StatsData, ModifiersData, UpgradesData);
}
