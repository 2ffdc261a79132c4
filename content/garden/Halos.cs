using Content.Art.Effects;

namespace Content.Garden;

/// <summary>A soft shine around each lamp. All are particles of one emitter, which stand still for good.</summary>
internal sealed class Halos(IReadOnlyList<Vector3> lamps) : Component
{
    protected override void OnStarted()
    {
        var emitter = Object.AddChild("Halos").Add(new ParticleEmitter(PartyEffects.Halo with { Most = lamps.Count }) { IsPaused = true });
        foreach (var lamp in lamps)
        {
            emitter.Object.Position = lamp;
            emitter.Emit(1);
        }
    }
}
