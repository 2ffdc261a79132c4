namespace GameCore.Gameplay.Riding;

// How the rider comes and goes. Whatever breaks it off, the player is in control of their feet afterwards.
public sealed partial class RidingMoveController
{
    private const float RightingTime = 0.3f; // seconds until a horse that leans stands upright
    private const float LastStep = 3, OnMark = 0.2f; // metres a second, and metres from the middle of a mark

    private Player? _player;
    private Vector3? _mark; // on which the rider is wanted
    private Tween _steps;
    private bool _isInMovement, _isDismountWanted;

    public void Mount(Player player)
    {
        if (IsMounted) return;
        TakeOver(player);
        MountController.Mount(player, RideOn);
    }

    /// <summary>He sits there already when the picture opens.</summary>
    public void MountImmediately(Player player)
    {
        if (IsMounted) return;
        TakeOver(player);
        MountController.MountImmediately(player);
        RideOn();
    }

    /// <summary>Who has stopped on a mark for something that takes both feet on the ground gets off, and steps onto it.</summary>
    public void DismountTo(Vector3 mark)
    {
        if (_isInMovement || !IsMounted) return;
        _mark = mark;
        Dismount();
        _wish.Begin(mark);
    }

    /// <summary>Who has come to something to clear gets off for that alone.</summary>
    public void DismountToClear(BreakableGroup heap)
    {
        Dismount();
        _wish.GetOff(isSentOff: true);
        _player?.Intent.ComeToClear(heap);
    }

    /// <summary>Asked for while the player is getting on or in the air, it follows as soon as that has ended.</summary>
    public void Dismount()
    {
        if (_player is not { } player) return;
        _wish.GetOff();
        if (_isInMovement)
        {
            _isDismountWanted = true;
            return;
        }
        _isInMovement = true;
        IsEnabled = false;
        Hooves.Enabled = false;
        DisablePhysics();
        var work = _mark ?? _beside?.Position ?? _wish.FindWork();
        DisableLookAtTarget();
        TiltTarget.TurnLocalTo(Quaternion.Identity, RightingTime);
        ShowPlayer(player);
        player.GetOff(MountController.RiderSpot, leavesLoad: _mark == null && _wish.IsForAxe);
        _messagingClient.Publish(new HorseDismountMessage());
        MountController.Dismount(() => StepToMark(player), IsRightSideBetter(work));
    }

    private void TakeOver(Player player)
    {
        _wish.End();
        _cameraController.SetFollowCameraFOV(CameraFOV, CameraFOVChangeDuration);
        _cameraController.SetFollowCameraTilt(CameraTilt, CameraTiltDuration);
        _player = player;
        _haste = Haste.At(ReadCard());
        _isInMovement = true;
        _isDismountWanted = false;
        player.DisableControl();
        player.FootstepController.Disable();
        _messagingClient.Publish(new HorseMountMessage());
    }

    private void RideOn()
    {
        var player = _player!;
        _isInMovement = false;
        IsEnabled = true;
        _currentSpeed = 0;
        _lastDelta = _key = default;
        TakeReins();
        EnablePhysics();
        const float Beside = 1; // metres
        ForwardPointTransform.Position = player.CameraTarget.Position; // so that the picture does not jump
        _lookaheadTimeMin = Math.Clamp(ForwardPointTransform.LocalPosition.Z, -Beside, Beside); // he may have jumped on from a few steps away
        _cameraController.SetFollowCameraTargetImmediately(ForwardPointTransform);
        player.ChangeMoveController(this);
        player.Interactor.LetCarry(Hooves);
        Hooves.Enabled = true;
        _messagingClient.Publish(new HorseMountedMessage());
        if (_isDismountWanted) Dismount();
    }

    protected override void OnDisabled()
    {
        if (_player is not { } player) return;
        _player = null;
        _jumpSeq.Stop();
        _steps.Stop();
        IsEnabled = false;
        Hooves.Enabled = false;
        _isInMovement = false;
        if (!player.IsAlive() || Object.Container.IsDisposed) return; // the whole scene ends
        MountController.DismountImmediately();
        player.Transform.Position = MountPoint.Position;
        ShowPlayer(player);
        GiveBack(player);
    }

    /// <summary>Its Speed, with what its levels have added.</summary>
    private float ReadCard() => _stable.TryGetDefaultHorse(out var horse) && horse.Stat.Stats.TryGetValue(StatType.Speed, out var speed)
        ? _stats.GetStatValue(StatType.Speed, speed.Value, horse.Rarity.Level)
        : 0;

    private void StepToMark(Player player)
    {
        var here = player.Transform.Position;
        var way = _mark is { } mark && !IsBelow(mark) ? (mark - here).WithY(0) : default; // else he works beside it until it has made room
        var length = way.Length() - OnMark;
        if (length <= 0)
        {
            GiveBack(player);
            return;
        }
        player.Transform.Yaw = Angles.YawOf(way);
        player.Animator.PlayMoveAnimation(LastStep / player.MoveController.MoveSpeed, true);
        _steps = player.Transform.MoveTo(here + Vector3.Normalize(way) * length, length / LastStep).With(Ease.Linear).OnComplete(() =>
        {
            player.Animator.PlayMoveAnimation(0, false);
            GiveBack(player);
        });
    }

    private void GiveBack(Player player)
    {
        _mark = null;
        _player = null;
        _isInMovement = false;
        _isDismountWanted = false;
        player.Transform.Place(FindFooting(player.Transform.Position), Angles.Turn(0, player.Transform.Yaw, 0));
        player.ResetMoveController();
        player.EnableControl();
        player.FootstepController.Enable();
        _messagingClient.Publish(new HorseDismountedMessage());
    }

    private void ShowPlayer(Player player)
    {
        _cameraController.SetFollowCameraTarget(player.CameraTarget);
        _cameraController.SetFollowCameraFOV(DefaultCameraFOV, CameraFOVChangeDuration);
        _cameraController.SetFollowCameraTilt(0, CameraTiltDuration);
    }
}
