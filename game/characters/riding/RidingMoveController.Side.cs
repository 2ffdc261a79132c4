namespace GameCore.Gameplay.Riding;

// How it stands for a rider who does something from the saddle.
public sealed partial class RidingMoveController
{
    private const float TurningOnSpot = 110; // degrees a second
    private const float Readiness = 4; // shares a second by which he leans over to it

    private IDynamicPosition? _beside;
    private float _lean;

    /// <summary>Turns on the spot until that is at its side, where its rider reaches it, and he turns to that.</summary>
    public void EnableFullBodyLookAt(IDynamicPosition target) => _beside = target;

    public void DisableLookAtTarget()
    {
        _beside = null;
        _lean = 0;
        _player?.RiderIK.LookAt(default, 0);
    }

    private void StandBeside(float seconds)
    {
        if (_beside is not { Position: var what } || IsMoving) return;
        _lean = MathF.Min(_lean + Readiness * seconds, 1);
        _player!.RiderIK.LookAt(what, _lean);
        var yaw = Angles.YawOf(what - Object.Position);
        var side = Angles.Between(yaw, Object.Yaw) > 0 ? 90 : -90; // the nearer one
        Object.Rotation = Body.Turn(Angles.Turn(0, Angles.Toward(Object.Yaw, yaw + side, TurningOnSpot * seconds), 0), seconds, getsOn: false);
    }
}
