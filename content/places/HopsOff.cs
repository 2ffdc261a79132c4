using Content.Talkers;

namespace Content.Places;

/// <summary>
/// Who has followed the arrow to something to clear, and stays on his horse beside it, gets off by himself, as he does on a mark for work with his hands.
/// Who may have come for coins or for a mark stays a little longer, and so does who has a few steps more to walk. Who has not ridden a step since he got
/// on does not, nor does who was sent elsewhere: they say how they would, for nobody needs advice on what happens by itself.
/// </summary>
internal sealed class HopsOff : Component, IFrameStep
{
    private const float Every = 0.2f; // seconds
    private const float AfterOthers = 2.5f; // the same where he may have come for something else
    private const float StepsAway = 3.5f; // the same where his work is not right beside him, and he may only look about or let somebody pass
    private const int OftenEnough = 2;
    private const float JustUp = 6, Wondering = 3.5f; // the same until he speaks who has just got on, and who has ridden up to something by himself

    private IPlayer _player = null!;
    private RiderAtWork _work = null!;
    private float _untilLook;
    private int _told;

    private Intent Rider => _player.Intent;

    private bool HasOtherErrand => Rider.IsOnMark || !Rider.IsUpToWork;

    private bool IsUpToIt => _player.IsHandsEmpty && Rider.HasComeAsSent() || Rider.HasComeToStay(isPlain: _player.IsHandsEmpty);

    void IFrameStep.FrameStep(float seconds)
    {
        _untilLook -= seconds;
        if (_untilLook > 0 || _player.CurrentMoveController is not RidingMoveController { IsEnabled: true } horse) return;
        _untilLook = Every;
        if (HasOtherErrand ? Rider.Stayed() < AfterOthers : !IsUpToIt) return;
        if (!horse.HasSetOut)
        {
            if (Rider.Stayed() > JustUp) Wonder();
        }
        else if (_work.HasCome() || !HasOtherErrand && Rider.Stayed() > StepsAway && _work.Waits) GetOff(horse);
        else if (!HasOtherErrand && Rider.Stayed() > Wondering) Wonder();
    }

    [Inject]
    private void Construct(IPlayer player, IToolService tools)
    {
        _player = player;
        _work = new(World, player, tools);
    }

    private void GetOff(RidingMoveController horse)
    {
        horse.DismountToClear();
        if (_told++ < OftenEnough) Run(Explain());
    }

    /// <summary>The first few times. Whoever has not asked for it wonders why he stands there.</summary>
    private IEnumerator<Wait> Explain()
    {
        while (!Rider.IsOnFoot) yield return Wait.Frame;
        World.Find<OwnWords>()?.Say("Off I hop! The axe needs both feet on the ground.");
    }

    private void Wonder()
    {
        const string Advice = GoesNoFurther.OnFoot;
        if (World.Find<OwnWords>() is { IsSilent: true } voice && !voice.HasSaidLately(Advice) && _work.CouldClear()) voice.SayHere(Advice);
    }
}
