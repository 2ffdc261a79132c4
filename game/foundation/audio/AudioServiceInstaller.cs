/*
 * Binds IAudioService to AudioService in the container and passes the given configuration to that
 * binding.
 */
namespace GameModules.AudioSystem;

public sealed class AudioServiceInstaller(AudioServiceConfigurationData configuration) : IInstaller
{
    public void Install(Container container) => container.Bind<IAudioService, AudioService>().With(configuration);
}
