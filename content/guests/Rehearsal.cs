namespace Content.Guests;

/// <summary>One guest comes and goes while the scene is still being uncovered, so that the first real one appears without a hitch.</summary>
internal sealed class Rehearsal(ActorFactory guests, IActorDespawner wayOut) : Component
{
    private const int Frames = 10;

    protected override void OnStarted() => Run(Play());

    private IEnumerator<Wait> Play()
    {
        var guest = guests.Create();
        for (var frame = 0; frame < Frames; frame++) yield return Wait.Frame;
        if (guest.Object.IsActive) wayOut.Despawn(guest); // in slow frames it has left by itself
    }
}
