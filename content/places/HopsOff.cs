using Content.Talkers;

namespace Content.Places;

/// <summary>
/// Who has followed the arrow to something to clear that he does not reach from the saddle, and stays on his horse beside it, gets off by himself, as he
/// does on a mark for mending. Who only stops beside it, beyond it or some steps short of it looks round, and stays up, and so does who has not
/// ridden a step since he got on and who was sent elsewhere: they say how they would, for nobody needs advice on what happens by itself.
/// </summary>
internal sealed class HopsOff : Component, IFrameStep
{
    private const float Every = 0.2f; // seconds
    private const float Tried = 2.5f; // the same: by then his horse has got no nearer
    private const int OftenEnough = 2;
    private const float JustUp = 6, Wondering = 3.5f; // the same until he speaks who has just got on, and who has ridden up to something by himself

    private readonly Heading _heading = new();
    private readonly Predicate<Vector3> _isMeant;
    private IPlayer _player = null!;
    private RiderAtWork _work = null!;
    private float _untilLook;
    private int _told;

    public HopsOff() => _isMeant = _heading.LeadsTo;

    private Intent Rider => _player.Intent;

    private bool HasOtherErrand => Rider.IsOnMark || !Rider.IsUpToWork;

    void IFrameStep.FrameStep(float seconds)
    {
        if (_player.CurrentMoveController is not RidingMoveController { IsEnabled: true } horse) return;
        _heading.Note(Rider.Here, horse.Wanted);
        if ((_untilLook -= seconds) > 0) return;
        _untilLook = Every;
        if (Rider.SwungAt > Rider.SteeredAt || Rider.Stayed() < Tried) return; // what is left his horse gets to
        if (!horse.HasSetOut)
        {
            if (Rider.Stayed() > JustUp) Wonder();
        }
        else if (_work.HasCome(_isMeant) || !HasOtherErrand && _work.HasAlmostCome()) GetOff(horse);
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
        World.Find<OwnWords>()?.Say("I cannot reach it from up here. Off I hop!");
    }

    private void Wonder()
    {
        const string Advice = "A little closer, and I can clear it!";
        if (World.Find<OwnWords>() is { IsSilent: true } voice && !voice.HasSaidLately(Advice) && _work.CouldClear()) voice.SayHere(Advice);
    }
}
