namespace GameModules.ParticleSystemProcessorService;

internal interface IParticleProcessorService
{
    /// <summary>
    /// Lets out a burst and tells of each particle as it dies, so that an icon can fly on from there. Every particle is told
    /// of once, unless the effect is taken away before. Whoever asks runs the routine.
    /// </summary>
    IEnumerator<Wait> ProcessParticle(ParticleEmitter particleSystem, int emitAmount, float delay, Action<int, ParticleInfo> callback);
}
