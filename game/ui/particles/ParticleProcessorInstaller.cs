/*
 * Binds ParticleProcessorService to the interface under which others ask for it.
 */
namespace GameModules.ParticleSystemProcessorService;

public sealed class ParticleProcessorInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IParticleProcessorService, ParticleProcessorService>();
}
