/*
 * Offers three pools of HorseStyleGeneratorConfig on their own, and binds the style service and
 * the wardrobe.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Whoever paints the pieces of the looks binds their <see cref="HorseStyleGeneratorConfig"/>.</summary>
public sealed class HorseStyleGeneratorServiceInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.BindMade(game => game.Get<HorseStyleGeneratorConfig>().TexturePoolContainer);
        container.BindMade(game => game.Get<HorseStyleGeneratorConfig>().MeshPoolContainer);
        container.BindMade(game => game.Get<HorseStyleGeneratorConfig>().HorseAccessoriesPool);
        container.Bind<IHorseStyleGeneratorService, HorseStyleGeneratorService>();
        // Get is passed on without being called; it runs when Wardrobe first reads the lazy value.
        container.Bind<Wardrobe>().With(new Lazy<HorseStyleGeneratorConfig>(container.Get<HorseStyleGeneratorConfig>));
    }
}
