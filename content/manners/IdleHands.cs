using Content.Scenes;
using Content.Talkers;

namespace Content.Manners;

/// <summary>
/// Where the rider stops to hand something over and nothing changes hands, he says why, unless he has stopped for something else. If he stays once he
/// has said so, what fills his arms goes back to its shelf, also if he was sent there. It only runs while he is there.
/// </summary>
/// <param name="pad">On which he stands.</param>
/// <param name="store">What is filled or emptied from there.</param>
/// <param name="type">Which of both.</param>
internal sealed class IdleHands(InteractableArea pad, BaseHolder store, TransferType type) : Component, IFrameStep
{
    private const float Handing = 0.5f, Silence = 30; // seconds: the first until something changes hands if it can
    private const float Away = 5; // seconds after which he comes anew
    private const float Forgotten = 8, LongAgo = 60; // the same after which he may repeat himself: here, and when he is back from elsewhere

    /// <summary>What he need not hear again for a while, though he lacks an answer.</summary>
    public const string AllGone = "All gone! There will be more soon.", NoRoom = "Nothing more fits in here.", FullArms = "My arms are full.";

    private const string Offer = $"{FullArms} If I stay, I put this back.";

    private string _lacking = "", _unwanted = "";
    private Player? _rider;
    private IItemHolder? _arms;
    private StaysForIt _consent = null!;
    private (int Free, int Wanted)? _heardWith; // for as long as he comes back with the same
    private int _free;
    private double _came, _left, _silentUntil;
    private double? _answeredAt; // he knows all there is to know, until he takes a step

    private Lack Lack => field ??= new(pad, store.ItemFilter);

    private (int Free, int Wanted) Load => (_arms!.FreeSize, _arms.GetItemCount(store.ItemFilter));

    private bool IsForWork => _arms!.FreeSize != _free && !IsSentWithFullArms;

    /// <summary>What else he carries is no wonder to him where he has just handed over what belongs there.</summary>
    private bool HasSomethingForIt => IsGivenOut ? !_arms!.IsEmpty : Load.Wanted > 0;

    private bool IsGivenOut => type == TransferType.Output;

    private bool IsSoldOut => store is IItemHolder { IsEmpty: true };

    private bool IsSentWithFullArms => IsGivenOut && _arms!.IsFull && !IsSoldOut && pad.IsGoal();

    /// <summary>He stands on this very pad, whatever else lies beside it.</summary>
    private bool IsOnPaint => Vector3.Distance(_rider!.Intent.Here, pad.Object.Position) < NearMark.OnPaint;

    private bool IsLaden => IsGivenOut && _arms!.IsFull && IsOnPaint;

    /// <summary>He has something else with him, and has not plainly come to put that down here: he may have carried it along for hours.</summary>
    private bool IsPassingWithElse => !IsGivenOut && !_arms!.IsEmpty && _arms.GetItemCount(store.ItemFilter) == 0
        && (!IsOnPaint || _rider!.Intent.IsBusyHere);

    /// <summary>And none of that comes from here, nor has the story told him to bring it anywhere.</summary>
    private bool IsLadenWithElse => IsLaden && !IsSoldOut && _arms!.GetItemCount(store.ItemFilter) == 0 && !IsOrdered;

    private bool WouldEmptyArms => IsSentWithFullArms || IsLadenWithElse;

    private bool IsOrdered => World.Find<TaskLoader>()?.CurrentTask?.Objective is TransferItemObjective { TransferType: TransferType.Input } order
        && _arms!.GetItemCount(order.Filter) > 0;

    private float Patience => IsLaden ? Intent.Plain : _rider!.Intent.HasErrand ? Intent.Wondering : Intent.Unsure;

    void IFrameStep.FrameStep(float seconds)
    {
        var intent = _rider!.Intent;
        if (_consent.HasAgreed && WouldEmptyArms)
        {
            _rider.ReturnLoad();
            return;
        }
        if (_answeredAt is { } moment && !intent.HasSteppedSince(moment)) return;
        if (!IsForWork && (!intent.HasComeFor(pad.Object.Position, pad.SeenSince) || intent.Stayed() < Patience || intent.Stood(_came) < Handing)) return;
        if (!IsForWork && (IsPassingWithElse || !intent.IsNearest(pad))) return;
        if (!IsForWork && World.Find<OwnWords>() is { IsSilent: false }) return; // he ends what he is saying first
        if (IsForWork) _silentUntil = World.Clock.Time + Silence; // who has just been here with the goods does not wonder where there are more
        else if ((World.Clock.Time > _silentUntil || HasSomethingForIt) && World.Find<OwnWords>() is { IsSilent: true } voice)
        {
            var words = IsGivenOut ? WhyNotTaken() : WhyNotGiven();
            if (words == null || voice.HasJustSaidHere(words) && !IsForgotten(voice)) return; // something may be lacking soon
            if (words == Offer && !_consent.IsSaid) _consent.Say(words);
            else if (!IsKnown(words, voice)) voice.SayHere(words);
            _heardWith = Load;
        }
        if (pad.IsGoal()) return; // something else may fill his arms before he has enough
        (_free, _answeredAt) = (_arms!.FreeSize, World.Clock.Time);
    }

    protected override void OnCreated()
    {
        _consent = Object.Add(new StaysForIt(pad));
        pad.OnAreaEnter += Begin;
        pad.OnAreaExit += End;
        Enabled = false;
    }

    protected override void OnDestroyed()
    {
        pad.OnAreaEnter -= Begin;
        pad.OnAreaExit -= End;
    }

    private void Begin(IInteractionEntity entity)
    {
        if (entity is not Player rider || store.ItemFilter.Any) return;
        _rider = rider;
        _arms = rider.ItemHolder;
        _free = _arms.FreeSize;
        _came = World.Clock.Time;
        _answeredAt = null;
        if (_came - _left > Away) _silentUntil = 0;
        if (_came - _left > LongAgo || Load != _heardWith) _heardWith = null;
        Enabled = true;
    }

    private void End(IInteractionEntity entity)
    {
        if (entity is not Player) return;
        _left = World.Clock.Time;
        Enabled = false;
    }

    /// <summary>
    /// He has said it lately, and has just seen something change hands, or is back with the same load. Who is back without what is needed hears it again.
    /// </summary>
    private bool IsKnown(string words, OwnWords voice) => voice.HasSaidLately(words)
        && (World.Clock.Time < _silentUntil || _heardWith != null && (IsGivenOut || words == NoRoom));

    /// <summary>He has taken a step since he said it, be it from the mark beside this one, and stays here all the same.</summary>
    private bool IsForgotten(OwnWords voice) => _rider!.Intent.HasSteppedSince(voice.SpokeAt) && _rider.Intent.Stood() > Intent.Wondering
        && World.Clock.Time > voice.SpokeAt + Forgotten;

    /// <summary>Who has brought nothing wonders about nothing where some of it lies, nor on his way to pay.</summary>
    private string? WhyNotGiven()
    {
        if (_arms!.IsEmpty) return store.IsEmpty && !_rider!.Intent.IsSentToPay ? Lack.Words : null;
        if (_arms.GetItemCount(store.ItemFilter) > 0) return NoRoom;
        if (!store.IsEmpty) return Lack.Belonging; // nobody believes that something is lacking where plenty lies
        if (_lacking != Lack.Words) (_lacking, _unwanted) = (Lack.Words, $"Not that! {Lack.Words}");
        return _unwanted;
    }

    private string WhyNotTaken() => IsSoldOut ? AllGone
        : WouldEmptyArms ? Offer : FullArms;
}
