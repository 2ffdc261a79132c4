namespace Content.Talkers;

/// <summary>
/// Most fences are leapt, and guests ride on from the far bank of a ford, where the player turns back. He says why, or it would look like a fault.
/// </summary>
internal sealed class GoesNoFurther : Component
{
    private Intent _rider = null!;

    [Inject]
    private void Construct(IMessagingClient messages, Intent rider)
    {
        _rider = rider;
        messages.Subscribe<HorseRefusedMessage>(Explain, SubscriptionType.Disposable);
    }

    private void Explain(HorseRefusedMessage message)
    {
        var here = _rider.Here;
        var gate = World.Find<Remark>(one => one.ReasonAt(here) != null);
        var reason = gate?.ReasonAt(here) ?? message.Why switch
        {
            Refusal.NoLanding => "No room to land there. We have to go round!",
            Refusal.GuestsOnly => "Only our guests ride home that way.",
            _ => "No way through here. We have to go round!",
        };
        if (Object.Get<OwnWords>() is not { IsSilent: true } voice) return;
        var isKnown = message.Why == Refusal.GuestsOnly ? voice.HasJustSaidHere(reason) : voice.HasSaidLately(reason);
        if (!isKnown) voice.SayHere(reason);
    }
}
