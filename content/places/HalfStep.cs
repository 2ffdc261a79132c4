namespace Content.Places;

/// <summary>
/// Who stops half a step short of what the arrow shows him, or of the mark beside a guest who waits for him, takes that step by himself. Who
/// works, swings his axe or sits in the saddle does not, nor does he a second time before he has been steered again.
/// </summary>
internal sealed class HalfStep : Component, IFrameStep
{
    private const float Every = 0.2f, Moment = 0.5f, Wondering = 1.5f; // seconds: the latter for what he has not been sent to
    private const float OnSpot = 0.8f, Within = 2.4f; // metres

    private readonly Predicate<WaitTimeInAreaInteractionBehavior> _isWaiting;
    private IPlayer _player = null!;
    private bool _wasSteered;
    private float _stood, _untilLook;

    public HalfStep() => _isWaiting = work =>
        work.IsWorking && work is not ToolInteractionBehavior && work.Post != work.InteractableArea.Object
        && (work.Worker == _player || work.Worker == null && !_player.IsInArea) && IsShortOf(work.Post);

    private Vector3 Rider => _player.MoveController.Transform.Position;

    private bool IsSteered => _player is GameCore.Gameplay.Player { IsSteered: true };

    private bool IsIdle => _player.CurrentMoveController == _player.MoveController && _player.MoveController.IsEnabled && !_player.IsMoving
        && _player.CurrentInteractionState != PlayerInteractionState.Interacting;

    /// <summary>Things to clear he reaches with his axe, and his horse comes by itself.</summary>
    private SceneObject? Goal => World.Find<TaskLoader>()?.CurrentTask?.Target?.GetWaypoint() is { } goal
        && (goal.Has<IInteractable>(out _) || goal.Has<GroundMark>(out _)) ? goal : null;

    void IFrameStep.FrameStep(float seconds)
    {
        _wasSteered |= IsSteered;
        _stood = _wasSteered && !IsSteered && IsIdle ? _stood + seconds : 0;
        _untilLook -= seconds;
        if (_stood < Moment || _untilLook > 0) return;
        _untilLook = Every;
        if (FindNext() is not { } spot) return;
        _player.StepUpTo(spot.Position);
        _wasSteered = false;
    }

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    private SceneObject? FindNext()
    {
        if (!_player.IsInArea && Goal is { } goal && IsShortOf(goal)) return goal;
        if (!_player.IsHandsEmpty || World.Find(_isWaiting) is not { } work) return null;
        return _stood > Wondering || work.Worker != null ? work.Post : null;
    }

    private bool IsShortOf(SceneObject spot)
    {
        var ways = World.Space.Ways;
        return Vector3.Distance(Rider, spot.Position) is > OnSpot and < Within
            && ways.IsStraight(ways.NearestFree(Rider), ways.NearestFree(spot.Position));
    }
}
