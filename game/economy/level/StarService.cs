/*
 * Collect first puts the stars into the level service's buffer, then starts a particle burst that
 * publishes one message for each star it sends. When the burst despawns, stars it never sent are
 * landed directly, so the count does not depend on the burst's room.
 */
namespace GameModules.LevelUpService;

internal sealed class StarService(
    World world,
    IPlayerLevelService levelService,
    IPoolService poolService,
    IParticleProcessorService particleProcessor,
    IMessagingClient messagingClient,
    Template starParticle) : IStarService
{
    public void Collect(int amount, SceneObject source)
    {
        if (amount <= 0) return;
        levelService.AddStarsToBuffer(amount);
        var burst = poolService.Spawn<IncomePoolableParticle>(starParticle, source.Position, Quaternion.Identity);
        var unsent = amount;
        burst.OnDespawned += GiveBack;
        world.Routines.Start(particleProcessor.ProcessParticle(burst.Particle, amount, 0, Send), burst.Object);

        void Send(int index, ParticleInfo star)
        {
            unsent--;
            messagingClient.Publish(new OnStarUIVisualizeMessage(star.RelativePosition));
        }

        void GiveBack(IncomePoolableParticle _)
        {
            // The burst is pooled, so a handler left on it would run again for a later Collect.
            burst.OnDespawned -= GiveBack;
            poolService.Despawn(burst);
            for (; unsent > 0; unsent--) levelService.LandStar(); // a burst has room for so many only
        }
    }
}
