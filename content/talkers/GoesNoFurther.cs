namespace Content.Talkers;

/// <summary>
/// Most fences are leapt, and guests ride on from the far bank of a ford, where the player turns back. He says why, or it would look like a fault.
/// </summary>
internal sealed class GoesNoFurther : Component
{
    private const float Landing = 3, Step = 0.5f, Sight = 14; // metres: to behind a house

    private IPlayer _rider = null!;

    [Inject]
    private void Construct(IMessagingClient messages, IPlayer rider)
    {
        _rider = rider;
        messages.Subscribe<HorseRefusedMessage>(Explain, SubscriptionType.Disposable);
    }

    private void Explain(HorseRefusedMessage message)
    {
        var here = _rider.Intent.Here;
        var gate = World.Find<Remark>(one => one.ReasonAt(here) != null);
        var reason = gate?.ReasonAt(here) ?? message.Why switch
        {
            Refusal.GuestsOnly => "Only our guests ride home that way.",
            _ when !LeadsRound(here, out var isOurs) => isOurs ? "No way leads there." : "Our land ends here.",
            Refusal.NoLanding => "No room to land there. We have to go round!",
            _ => "No way through here. We have to go round!",
        };
        if (Object.Get<OwnWords>() is not { IsSilent: true } voice) return;
        var isKnown = message.Why == Refusal.GuestsOnly ? voice.HasJustSaidHere(reason) : voice.HasSaidLately(reason);
        if (!isKnown) voice.SayHere(reason);
    }

    /// <summary>Whether one gets to what lies behind that at all, and whether it belongs to the scene.</summary>
    private bool LeadsRound(Vector3 here, out bool isOurs)
    {
        isOurs = false;
        var way = _rider.CurrentMoveController.Transform.Forward;
        for (var far = Landing; far < Sight; far += Step)
        {
            var spot = here + way * far;
            if (!World.Space.Ways.IsFree(spot)) continue;
            if (World.Space.Ways.IsReachable(here, spot)) return true;
            isOurs = true;
        }
        return false;
    }
}
