/*
 * Binds IAdaptiveMusicService to AdaptiveMusicService, together with the configuration that lists
 * the scenes' music.
 */
namespace GameCore.Gameplay.Audio;

public sealed class AdaptiveMusicServiceInstaller(AdaptiveMusicServiceConfiguration configuration) : IInstaller
{
    public void Install(Container container) => container.Bind<IAdaptiveMusicService, AdaptiveMusicService>().With(configuration);
}
