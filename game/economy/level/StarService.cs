namespace GameModules.LevelUpService;

public sealed class StarService(
    World world, IPlayerLevelService levelService, IPoolService poolService, IParticleProcessorService particleProcessor, IMessagingClient messagingClient,
    Template starParticle) : IStarService
{
    public void Collect(int amount, SceneObject source)
    {
        if (amount <= 0) return;
        levelService.AddStarsToBuffer(amount);
        var burst = poolService.Spawn<IncomePoolableParticle>(starParticle, source.Position, Quaternion.Identity);
        burst.OnDespawned += GiveBack;
        world.Routines.Start(particleProcessor.ProcessParticle(burst.Particle, amount, 0, Send), burst.Object);
    }

    private void Send(int index, ParticleInfo star) => messagingClient.Publish(new OnStarUIVisualizeMessage(star.RelativePosition));

    private void GiveBack(IncomePoolableParticle burst)
    {
        burst.OnDespawned -= GiveBack;
        poolService.Despawn(burst);
    }
}
