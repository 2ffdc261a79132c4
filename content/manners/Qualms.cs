using Content.Scenes;
using Content.Talkers;

namespace Content.Manners;

/// <summary>
/// For how long somebody stands before a trash can until it takes anything from him. What he throws away is gone, so it is for ever unless he has
/// plainly come to it: he was sent here, or his own feet or the middle of his horse are on its paint, on no other mark, and nobody waits for his load.
/// No horse halts within a step, so in the saddle he first says what he would do, and has time to ride on.
/// </summary>
internal sealed class Qualms(InteractableArea can, IItemHolder inside, StaysForIt consent)
{
    private const float Never = float.PositiveInfinity;
    private const string Offer = "If I stay, I throw all this away.";

    private readonly SentElsewhere _sentElsewhere = new(can, inside);

    public float Before(IInteractionEntity one)
    {
        if (can.IsGoal()) return Intent.Plain;
        if (one.Interactor.IsInAreaBeside(can)) return Never;
        if (one is not Player rider) return Intent.Plain;
        return !rider.IsHandsEmpty && IsOnPaint(rider) && !_sentElsewhere.Is(one) && (rider.Intent.IsOnFoot || HasAgreed(rider)) ? Intent.Plain : Never;
    }

    /// <summary>What he says who has come to it with his load and stays beside it, or still needs that.</summary>
    public string? WhyNot()
    {
        if (can.World.Find<Player>() is not { IsHandsEmpty: false } rider || rider.Interactor.IsInAreaBeside(can)) return null;
        if (!rider.Intent.HasComeFor(can.Object.Position, can.SeenSince)) return null;
        return _sentElsewhere.Is(rider) ? "This is still needed. I keep it!" : IsOnPaint(rider) && can.Holds(InteractionEntityType.Player) ? null
            : "A step closer, and I throw all this away.";
    }

    private bool IsOnPaint(Player rider) =>
        Vector3.Distance(rider.Interactor.Ground, can.Object.Position) < (rider.Intent.IsOnFoot ? NearMark.Inside : NearMark.OnPaint);

    private bool HasAgreed(Player rider)
    {
        if (!consent.IsSaid && rider.Intent.HasComeToStay(isPlain: false)) consent.Say(Offer);
        return consent.HasAgreed;
    }
}
