using GameCore.Gameplay.AI.States;

namespace GameCore.Gameplay.AI;

/// <summary>
/// The ring around a horse that stands. Who stops before it gets on; who only stops beside it on his way has to stay for longer, unless he
/// calls it there.
/// </summary>
internal sealed class MountRing(SceneObject horse, InteractableArea area, IPlayer player)
{
    private const float StepBack = 2.3f, AtHand = 1.6f; // metres: the latter well within the ring
    private const float Stop = 0.4f, Stay = 1.5f; // seconds: who stops only between two keys has not come for a ride
    private const float Aim = 60; // degrees to each side

    private readonly Clock _clock = horse.World.Clock;
    private Action<IInteractionEntity>? _notice;
    private Standing _why;
    private Player? _guest;
    private float _stood;
    private bool _isOpen;

    /// <summary>Somebody beside it has called it, and is still there: it stands still for him, whoever else it is in the way of.</summary>
    public bool IsAwaited { get; private set; }

    public static bool IsAtHand(SceneObject horse, SceneObject rider) =>
        Vector3.Distance(rider.Position, horse.Position) < AtHand && horse.World.Space.Ways.IsStraight(rider.Position, horse.Position);

    public void Open(Standing why)
    {
        area.OnAreaEnter += _notice ??= Notice;
        _why = why;
        _isOpen = why != Standing.Left;
        IsAwaited = why == Standing.Called && IsAtHand(horse, player.MoveController.Transform);
        if (_isOpen) area.Show();
    }

    public void Close()
    {
        area.Hide();
        area.OnAreaEnter -= _notice;
        _guest = null;
    }

    /// <summary>Asked in every frame: who gets on now.</summary>
    public Player? FindRider()
    {
        var hasSteppedBack = Vector3.Distance(player.MoveController.Transform.Position, horse.Position) > StepBack;
        IsAwaited &= !hasSteppedBack;
        if (!_isOpen && hasSteppedBack)
        {
            _isOpen = true;
            area.Show();
        }
        var isAtWork = _guest?.CurrentInteractionState == PlayerInteractionState.Interacting && _why != Standing.Called;
        if (!area.IsEntityInside || isAtWork) _guest = null;
        _stood = _guest is { IsMoving: false, IsSteered: false } ? _stood + _clock.Delta : 0; // who walks into it wants to get past
        return _guest != null && _stood >= (IsAwaited || IsFacing(_guest.Object) ? Stop : Stay) ? _guest : null;
    }

    private bool IsFacing(SceneObject rider) =>
        MathF.Abs(Angles.Between(rider.Yaw, Angles.YawOf(horse.Position - rider.Position))) < Aim;

    private void Notice(IInteractionEntity entity)
    {
        _guest = entity as Player;
        _stood = 0;
    }
}
