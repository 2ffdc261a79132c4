/*
 * Listens to the Trigger on its own object from creation to destruction; each Begun raises Visits
 * and calls on the ParticleEmitter and the Bell beside it.
 */
namespace Content.Yard;

/// <summary>Rings and throws stars when somebody steps on it.</summary>
public sealed class Plate : Component
{
    private Trigger _trigger = null!;

    public int Visits { get; private set; }

    protected override void OnCreated()
    {
        _trigger = Object.Get<Trigger>();
        _trigger.Begun += Greet;
    }

    protected override void OnDestroyed() => _trigger.Begun -= Greet;

    private void Greet(Trigger visitor)
    {
        Visits++;
        Object.Get<ParticleEmitter>().Play();
        Object.Get<Bell>().Ring();
    }
}
