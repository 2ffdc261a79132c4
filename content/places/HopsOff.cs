using Content.Talkers;

namespace Content.Places;

/// <summary>
/// Who has followed the arrow to something to clear, and stays on his horse beside it, gets off by himself, as he does on a mark for work with his hands.
/// Whom something has only stopped there does not, nor who has not ridden a step since he got on: he says how he would. Who may have come for coins or
/// for a mark thinks of neither, unless he stays, the sooner if his horse looks at his work.
/// </summary>
internal sealed class HopsOff : Component, IFrameStep
{
    private const string Advice = "Work is done on foot. Space lets me hop off!";
    private const float Every = 0.2f; // seconds
    private const float AfterOthers = 2.5f, Patience = 4.5f; // the same where he may have come for something else: while his horse looks at his work, and else
    private const float Wondering = 3, JustUp = 6; // the same until he speaks, also for who has just got on
    private const float Held = 0.2f, SettingOut = 0.3f; // the share of its speed at which his horse is kept from going on, and seconds until it could run
    private const float Aim = 50; // degrees to each side

    private IPlayer _player = null!;
    private RiderAtWork _work = null!;
    private float _untilLook;
    private double _setOutAt;
    private bool _isHeld; // when the key was let go

    private Intent Rider => _player.Intent;

    private bool HasOtherErrand => Rider.IsOnMark || !Rider.IsUpToWork;

    void IFrameStep.FrameStep(float seconds)
    {
        if (_player.CurrentMoveController is not RidingMoveController { IsEnabled: true } horse) return;
        if (!_player.IsSteered) _setOutAt = World.Clock.Time;
        else _isHeld = horse.GetRelativeSpeed() < Held && World.Clock.Time - _setOutAt > SettingOut;
        _untilLook -= seconds;
        if (_untilLook > 0 || !Rider.HasComeToStay(isPlain: true)) return;
        _untilLook = Every;
        if (Rider.Goal is not { } goal || HasOtherErrand && Rider.Stayed() < (IsAhead(horse.Transform, goal) ? AfterOthers : Patience)) return;
        if (horse.HasSetOut && HasComeFor(goal, horse.Transform)) horse.DismountToClear();
        else if (Rider.Stayed() > (horse.HasSetOut ? Wondering : JustUp)) Wonder();
    }

    [Inject]
    private void Construct(IPlayer player, IToolService tools)
    {
        _player = player;
        _work = new(World, player, tools);
    }

    private bool HasComeFor(SceneObject goal, SceneObject horse) =>
        (!_isHeld && (_player.IsHandsEmpty || Rider.Stayed() > AfterOthers) || IsAhead(horse, goal)) && _work.HasCome();

    private void Wonder()
    {
        if (World.Find<OwnWords>() is { IsSilent: true } voice && !voice.HasSaidLately(Advice) && (_work.Waits || _work.CouldSwing())) voice.SayHere(Advice);
    }

    private static bool IsAhead(SceneObject horse, SceneObject goal) =>
        MathF.Abs(Angles.Between(horse.Yaw, Angles.YawOf(goal.Position - horse.Position))) < Aim;
}
