using GameCore.Gameplay.AI.States;

namespace GameCore.Gameplay.AI;

/// <summary>The ring around a horse that stands. Who stops in it gets on.</summary>
internal sealed class MountRing(SceneObject horse, InteractableArea area, IPlayer player)
{
    private const float StepBack = 2.3f; // metres
    private const float Stop = 0.12f; // seconds: who stops only between two keys has not come for a ride

    private readonly Clock _clock = horse.World.Clock;
    private Action<IInteractionEntity>? _notice;
    private Standing _why;
    private Player? _guest;
    private float _stood;
    private bool _isOpen;

    public void Open(Standing why)
    {
        area.OnAreaEnter += _notice ??= Notice;
        _why = why;
        _isOpen = why != Standing.Left;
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
        if (!_isOpen && Vector3.Distance(player.MoveController.Transform.Position, horse.Position) > StepBack)
        {
            _isOpen = true;
            area.Show();
        }
        var isAtWork = _guest?.CurrentInteractionState == PlayerInteractionState.Interacting && _why != Standing.Called;
        if (!area.IsEntityInside || isAtWork) _guest = null;
        _stood = _guest is { IsMoving: false } ? _stood + _clock.Delta : 0;
        return _stood >= Stop ? _guest : null;
    }

    private void Notice(IInteractionEntity entity)
    {
        _guest = entity as Player;
        _stood = 0;
    }
}
