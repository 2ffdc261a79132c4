/*
 * Spawns a pooled burst, sends its particles through the UI to a point above the interacting
 * entity, and completes when the first of them arrives. Each run takes a number from _play, and
 * both completion and interruption raise it, which makes callbacks from older flights harmless.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Something pops up and flies over the head of whom the place serves.</summary>
internal sealed class PlayResourceParticleInteractionBehavior : InteractionBehaviorBase
{
    private const float OverHead = 2;

    private IPoolService _poolService = null!;
    private IParticleProcessorService _particleProcessorService = null!;
    private IUIParticleService _uiParticleService = null!;
    private int _play; // what still flies from one that was broken off completes nothing

    public required Template ResourceParticlePrefab { get; init; }
    public Sprite? Icon { get; init; }

    public override void StartInteraction()
    {
        var play = ++_play;
        var burst = _poolService.Spawn<IncomePoolableParticle>(ResourceParticlePrefab, Object.Position, Quaternion.Identity);
        burst.OnDespawned += GiveBack;
        World.Routines.Start(_particleProcessorService.ProcessParticle(burst.Particle, 1, 0, Fly), burst.Object);

        void Fly(int index, ParticleInfo particle)
        {
            // Looked up when the particle sets off, not when the step starts; with nobody
            // interacting, it flies above this object instead.
            var target = (InteractablePlace.InteractingEntity?.Object ?? Object).Position + Vector3.UnitY * OverHead;
            _uiParticleService.PlayParticle(particle.RelativePosition, target, Icon, Finish);
        }

        void Finish()
        {
            // Run 1 holds play = 1. Its first arrival raises _play to 2, so later arrivals, or
            // those after an interruption, return here and the step completes once.
            if (play != _play) return;
            _play++;
            CompleteInteraction();
        }

        void GiveBack(IncomePoolableParticle one)
        {
            // The burst goes back to a pool and may be spawned again, so the handler must not stay
            // on it.
            one.OnDespawned -= GiveBack;
            _poolService.Despawn(one);
        }
    }

    public override void InterruptInteraction() => _play++;

    [Inject]
    private void Construct(IPoolService poolService, IParticleProcessorService particleProcessorService, IUIParticleService uiParticleService)
    {
        _poolService = poolService;
        _particleProcessorService = particleProcessorService;
        _uiParticleService = uiParticleService;
    }
}
