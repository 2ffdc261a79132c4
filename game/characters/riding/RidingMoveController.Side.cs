namespace GameCore.Gameplay.Riding;

// How it stands for a rider who does something from the saddle.
public sealed partial class RidingMoveController
{
    private const float TurningOnSpot = 110; // degrees a second
    private const float Side = 90, Reached = 45, Exact = 1; // degrees: from its head, and from there, where he reaches it well
    private const float Longest = 1.2f; // seconds for which he waits for that: there may be no room
    private const float Readiness = 4; // shares a second by which he leans over to it

    private IDynamicPosition? _beside;
    private float _lean;
    private float _turnsFor; // seconds

    public bool IsTurning => _beside is { Position: var what } && _turnsFor < Longest && MathF.Abs(FindTurn(what)) > Reached;

    /// <summary>Turns on the spot until that is at its side, where its rider reaches it, and he turns to that.</summary>
    public void EnableFullBodyLookAt(IDynamicPosition target) => (_beside, _turnsFor) = (target, 0);

    public void DisableLookAtTarget()
    {
        _beside = null;
        _lean = 0;
        _player?.RiderIK.LookAt(default, 0);
    }

    /// <summary>A wall may push an end of it off, unless it would be put off a mark by that.</summary>
    private bool MaySway => IsEnabled && !IsMoving && _player is { IsInArea: false };

    private void StandBeside(float seconds)
    {
        if (_beside is not { Position: var what } || IsMoving) return;
        _lean = MathF.Min(_lean + Readiness * seconds, 1);
        _player!.RiderIK.LookAt(what, _lean);
        _turnsFor += seconds;
        if (FindTurn(what) is var turn && MathF.Abs(turn) < Exact) return;
        var most = TurningOnSpot * seconds;
        if (MaySway) Body.GiveWay();
        Object.Rotation = Body.Turn(Angles.Turn(0, Object.Yaw + Math.Clamp(turn, -most, most), 0), seconds, getsOn: MaySway);
    }

    /// <summary>Degrees until its nearer side looks there.</summary>
    private float FindTurn(Vector3 what)
    {
        var aside = Angles.Between(Object.Yaw, Angles.YawOf(what - Object.Position));
        return aside - MathF.CopySign(Side, aside);
    }
}
