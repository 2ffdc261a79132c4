using Content.Interface;
using Content.Tables;
using Content.Talkers;

namespace Content.Places;

/// <summary>
/// Where the rider stops to hand something over and nothing changes hands, he says why, unless he has stopped for something else. If he was sent
/// to fetch it, what fills his arms goes back to its shelf; and if the pad beside this one wants his load, he steps up to that. It only runs while
/// he is there.
/// </summary>
internal sealed class IdleHands(ItemTransferMediator handover) : Component, IFrameStep
{
    private const float SecondThought = 0.5f, Patience = 2, Silence = 30; // seconds: the first also for who cannot take anything, and wonders at once

    private string _lacking = "", _unwanted = "";
    private Predicate<ItemTransferMediator>? _isMeant;
    private Player? _rider;
    private IItemHolder? _arms;
    private int _free;
    private double _came, _silentUntil;

    private bool IsForWork => _arms!.FreeSize != _free;

    private bool IsSentWithFullArms => handover.Type == TransferType.Output && _arms!.IsFull && !handover.ItemHolder.IsEmpty
        && Handover.IsGoal(handover.InteractableArea);

    /// <summary>He stands on the very pad that gives him nothing, whatever else lies beside it.</summary>
    private bool IsLaden => handover.Type == TransferType.Output && _arms!.IsFull
        && Vector3.Distance(_rider!.Intent.Here, handover.InteractableArea.Object.Position) < NearMark.OnPaint;

    void IFrameStep.FrameStep(float seconds)
    {
        var intent = _rider!.Intent;
        if (IsSentWithFullArms)
        {
            if (intent.Stood(_came) > SecondThought) _rider.ReturnLoad();
            return;
        }
        if (!IsForWork && intent.Rested(_came) > SecondThought && FindMeant() is { } meant)
        {
            if (!meant.ItemHolder.IsFull) _rider.StepUpTo(meant.InteractableArea.Object.Position);
            Enabled = false;
            return;
        }
        if (intent.Stood(_came) < (IsLaden ? SecondThought : Patience) && !IsForWork) return;
        if (!IsForWork && World.Find<OwnWords>() is { IsSilent: false }) return; // he ends what he is saying first
        if (IsForWork) _silentUntil = World.Clock.Time + Silence; // who has just been here with the goods wonders about nothing
        else if ((IsLaden || !intent.HasErrand) && World.Clock.Time > _silentUntil && World.Find<OwnWords>() is { IsSilent: true } voice)
        {
            var words = handover.Type == TransferType.Input ? WhyNotGiven() : WhyNotTaken();
            if (words != null && !voice.HasSaidLately(words)) voice.SayHere(words);
            _silentUntil = World.Clock.Time + Silence;
        }
        Enabled = Handover.IsGoal(handover.InteractableArea); // something else may fill his arms before he has enough
    }

    protected override void OnCreated()
    {
        handover.OnEntityStartInteract += Begin;
        handover.OnEntityStopInteract += End;
        Enabled = false;
        if (handover.Type != TransferType.Input || handover.ItemHolder.ItemFilter.Any) return;
        var wanted = WareRow.Find(handover.ItemHolder.ItemFilter.Filters[0].UniqueID)!.Icon.Inline;
        _lacking = $"I need {wanted} for this.";
        _unwanted = $"Not that! They want {wanted} here.";
    }

    protected override void OnDestroyed()
    {
        handover.OnEntityStartInteract -= Begin;
        handover.OnEntityStopInteract -= End;
    }

    private void Begin(IInteractionEntity entity)
    {
        if (entity is not Player rider || handover.ItemHolder.ItemFilter.Any) return;
        _rider = rider;
        _arms = rider.ItemHolder;
        _free = _arms.FreeSize;
        _came = World.Clock.Time;
        Enabled = true;
    }

    private void End(IInteractionEntity entity)
    {
        if (entity is Player) Enabled = false;
    }

    /// <summary>The pad beside this one for which he has brought his load.</summary>
    private ItemTransferMediator? FindMeant() => handover.Type != TransferType.Input || _arms!.IsEmpty || Handover.Wants(handover, _arms) ? null
        : World.Find(_isMeant ??= place =>
            Vector3.Distance(place.InteractableArea.Object.Position, handover.InteractableArea.Object.Position) < NearMark.HalfStep
            && Handover.Wants(place, _arms!));

    /// <summary>Who has brought nothing wonders about nothing where all is full.</summary>
    private string? WhyNotGiven()
    {
        if (handover.ItemHolder.IsFull) return _arms!.IsEmpty ? null : "Nothing more fits in here.";
        return _arms!.IsEmpty ? _lacking : _unwanted;
    }

    private string WhyNotTaken() => handover.ItemHolder.IsEmpty ? "All gone! There will be more soon." : "My arms are full.";
}
