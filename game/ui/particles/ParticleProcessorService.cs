/*
 * Emits one burst and then looks through the particles in each frame until none is left. As an
 * iterator it does nothing until its caller takes the first step.
 */
namespace GameModules.ParticleSystemProcessorService;

internal sealed class ParticleProcessorService(World world) : IParticleProcessorService
{
    public IEnumerator<Wait> ProcessParticle(ParticleEmitter particleSystem, int emitAmount, float delay, Action<int, ParticleInfo> callback)
    {
        // Particles left from an earlier burst would otherwise be told of as part of this one.
        particleSystem.Clear();
        if (delay > 0) yield return Wait.Seconds(delay);
        particleSystem.Emit(emitAmount);
        // The number runs on from frame to frame, so the callback gets 0, 1, 2 and so on over the
        // whole burst.
        for (var told = 0; particleSystem.Count > 0;)
        {
            told = TellDying(particleSystem, told, callback);
            yield return Wait.Frame;
        }
    }

    /// <summary>Particles move after the routines: this frame takes those that have less than its length to live.</summary>
    private int TellDying(ParticleEmitter particleSystem, int told, Action<int, ParticleInfo> callback)
    {
        for (var i = 0; i < particleSystem.Count; i++)
        {
            var particle = particleSystem.Particles[i];
            if (particle.Remaining <= world.Clock.Delta) callback(told++, new(particleSystem, particle.Position, particle.Remaining));
        }
        return told;
    }
}
