using GameCore.Gameplay.AI.States;

namespace GameCore.Gameplay.AI;

/// <summary>
/// The ring around a horse that stands. Who walks up to it with empty hands gets on, and who was sent to it. Nobody does who only stops beside it,
/// whom it came near by itself, or who stands where he works. Whoever calls it to his side always gets on.
/// </summary>
internal sealed class MountRing(SceneObject horse, InteractableArea area, IPlayer player, RideWish wish)
{
    private const float StepBack = 2.3f; // metres
    private const float Step = 0.3f; // and that he has to take of his own
    private const float Stop = 0.4f; // seconds: who stops only between two keys has not come for a ride
    private const float Aim = 60; // degrees to each side

    private readonly Clock _clock = horse.World.Clock;
    private Predicate<IInteractionEntity>? _isGuest;
    private Standing _why;
    private Vector3 _idledAt; // where it found him, or he has worked since
    private Player? _guest;
    private double _openedAt; // his own steps to her lead over marks, too
    private double _cameAt; // for a ride
    private float _within; // metres: further off he has stepped back
    private bool _isAimed; // he has come toward it, however it turns when he stands
    private bool _isOpen;
    private bool _wasAtWork; // when he called it: then he leaves his work for a ride

    /// <summary>It stands still for who has called it, whoever else it is in the way of.</summary>
    public bool IsAwaited { get; private set; }

    private Intent Intent => player.Intent;

    private SceneObject Rider => player.MoveController.Transform;

    public void Open(Standing why)
    {
        _why = why;
        IsAwaited = why == Standing.Awaited;
        _wasAtWork = IsWorking;
        _openedAt = _clock.Time;
        _isOpen = why != Standing.Left;
        _idledAt = Rider.Position;
        _within = IsAwaited ? float.PositiveInfinity : StepBack;
        if (_isOpen) area.Show();
    }

    public void Close()
    {
        area.Hide();
        _guest = null;
    }

    /// <summary>Asked in every frame: who gets on now.</summary>
    public Player? FindRider()
    {
        var distance = Vector3.Distance(Rider.Position, horse.Position);
        _within = Math.Clamp(distance + Step, StepBack, _within); // it may wait a few steps away
        var hasSteppedBack = distance > _within;
        IsAwaited = IsAwaited && !hasSteppedBack && (_wasAtWork || !IsWorking || Intent.SteeredAt < _openedAt);
        if (!_isOpen && hasSteppedBack)
        {
            _isOpen = true;
            area.Show();
        }
        _guest = !_isOpen ? null : area.FindInside(_isGuest ??= one => one is Player && !area.IsOutOfReach(one)) as Player;
        if (IsAtWork()) _idledAt = Rider.Position;
        if (IsAwaited && Intent.SteeredAt < _openedAt && wish.IsWithHim) return player as Player; // he has done nothing but wait for that
        var isExpected = IsAwaited || _guest != null && IsSent; // then he may have stood there all along
        if (Intent.Rested() < Stop) _isAimed = _guest != null && IsAhead(_guest.Object);
        if (_guest == null || !isExpected && Vector3.Distance(Rider.Position, _idledAt) <= Step) _cameAt = _clock.Time;
        if (_guest == null || !isExpected && !(_isAimed && _guest.IsHandsEmpty)) return null; // who carries something is on his way with it
        return Intent.Rested(_cameAt) >= Stop ? _guest : null; // who walks into it wants to get past
    }

    /// <summary>The arrow leads to the horse.</summary>
    private bool IsSent => Intent.Goal?.FindAbove<RidingHorseActor>()?.Object == horse;

    private bool IsWorking => Intent.IsOnMark || Intent.IsSwinging;

    private bool IsAtWork() => _guest != null && (Intent.IsOnMark || (_why != Standing.Called || !_wasAtWork) && IsWorking);

    private bool IsAhead(SceneObject guest) => MathF.Abs(Angles.Between(guest.Yaw, Angles.YawOf(horse.Position - guest.Position))) < Aim;
}
