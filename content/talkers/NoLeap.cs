namespace Content.Talkers;

/// <summary>Most fences are leapt. Where one is not, the rider says why, or it would look like a fault.</summary>
internal sealed class NoLeap : Component
{
    private const string Reason = "No room to land there. We go round!";

    [Inject]
    private void Construct(IMessagingClient messages) => messages.Subscribe<HorseRefusedMessage>(Explain, SubscriptionType.Disposable);

    private void Explain(HorseRefusedMessage message)
    {
        if (Object.Get<OwnWords>() is { IsSilent: true } voice && !voice.HasSaidLately(Reason)) voice.SayHere(Reason);
    }
}
