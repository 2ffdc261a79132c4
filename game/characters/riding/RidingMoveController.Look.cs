namespace GameCore.Gameplay.Riding;

// Where it looks once it has come to rest.
public sealed partial class RidingMoveController
{
    private const float Slightly = 0.5f; // degrees

    private float _yaw; // as it has left it

    /// <summary>Its rider does something from the saddle, and it stands for that.</summary>
    public bool IsBeside => _beside != null;

    /// <summary>Turns there on the spot, as if it had been steered so, until somebody steers it.</summary>
    public void LookTo(Vector3 way) => _key = way;

    /// <summary>Work turns it for longer than that lasts, and so does whoever else takes hold of it.</summary>
    private void NoteOthers()
    {
        if (_beside != null || MathF.Abs(Angles.Between(_yaw, Object.Yaw)) > Slightly) _key = default;
    }

    /// <summary>
    /// Whoever lets go of a horse expects it to look where he has steered it, however it has come to rest. What it would run its nose into there lets it
    /// turn a part of that.
    /// </summary>
    private void LookAsSteered(float seconds)
    {
        if (_looseFor >= BetweenKeys && !IsMoving && !IsStepping && _key != default) TurnTo(_key, seconds);
    }

    private void TurnTo(Vector3 way, float seconds)
    {
        var left = Angles.Between(Object.Yaw, Angles.YawOf(way));
        if (MathF.Abs(left) < Slightly || IsInOther(way)) return;
        var most = TurningOnSpot * seconds;
        var next = Object.Yaw + Math.Clamp(Body.Swing(left), -most, most);
        Object.Rotation = Body.Turn(Angles.Turn(0, next, 0), seconds, getsOn: Body.Fits(Object.Position, way));
    }

    private bool IsInOther(Vector3 ahead) => Object.Find<Bulk>()?.MeetsOther(Object.Position, ahead) == true;
}
