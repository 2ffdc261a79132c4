using Content.Art.Effects;
using Content.Scenes;

namespace Content.Garden;

/// <summary>
/// A soft shine around each lamp. Those of one thing are particles of one emitter, which stand still for good. It hangs below the thing, so that they
/// fade with it before the rider.
/// </summary>
internal sealed class Halos(IReadOnlyList<Lamp> lamps, SceneryStage stage) : Component
{
    protected override void OnStarted()
    {
        foreach (var shining in lamps.GroupBy(static lamp => lamp.On))
        {
            var thing = stage.ObjectOf(shining.Key);
            var emitter = thing.AddChild("Halos").Add(new ParticleEmitter(PartyEffects.Halo with { Most = shining.Count() }) { IsPaused = true });
            emitter.Object.LocalScale = Vector3.One / thing.Scale; // it may just be popping up
            foreach (var lamp in shining)
            {
                emitter.Object.Position = lamp.Spot;
                emitter.Emit(1);
            }
        }
    }
}
