namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseStyleGeneratorServiceInstaller : IInstaller
{
    public required HorseStyleGeneratorConfig Config { get; init; }

    public void Install(Container container)
    {
        container.BindExisting(Config.TexturePoolContainer);
        container.BindExisting(Config.MeshPoolContainer);
        container.BindExisting(Config.HorseAccessoriesPool);
        container.Bind<IHorseStyleGeneratorService, HorseStyleGeneratorService>().With(Config);
    }
}
