namespace Content.Talkers;

/// <summary>Whoever clears something before he is sent to it hears that it counts, though nothing comes of it yet.</summary>
internal sealed class DoneEarly : Component
{
    private const string Words = "One job less for later!";

    private Intent _rider = null!;

    protected override void OnStarted()
    {
        foreach (var heap in World.All<BreakableGroup>())
            if (!heap.IsRestored) heap.OnBroke += () => Tell(heap);
    }

    [Inject]
    private void Construct(Intent rider) => _rider = rider;

    private void Tell(BreakableGroup heap)
    {
        if (_rider.Done != Intent.Deed.Cleared || heap.Items.Any(static thing => thing.IsAskedFor)) return;
        if (Object.Get<OwnWords>() is var voice && !voice.HasSaidLately(Words)) voice.Run(voice.SayInTime(static () => Words));
    }
}
