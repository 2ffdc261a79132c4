/*
 * Plays an emitter on Show, and on Hide clears it and switches it off. Both put the work into a
 * call with zero delay, so that the caller gets a tween and a later Show or Hide can stop it.
 */
namespace Comics.Tweens;

internal sealed class ParticleNarrativeTween : NarrativeUnitTween
{
    private Tween _sequence;

    public required ParticleEmitter Particle { get; init; }

    public override Tween Show()
    {
        _sequence.Stop();
        _sequence = World.Tweens.Call(0, () =>
        {
            Particle.Object.Active = true;
            Particle.Play();
        }).TiedTo(Particle.Object);
        // Raised at once, outside the scheduled call.
        RaiseShown();
        return _sequence;
    }

    public override Tween Hide()
    {
        _sequence.Stop();
        return _sequence = World.Tweens.Call(0, () =>
        {
            Particle.Stop(clear: true);
            Particle.Object.Active = false;
        }).TiedTo(Particle.Object);
    }
}
