namespace Content.Horses;

/// <summary>
/// Carries the point that the camera follows. It turns after the horse without haste and hardly rises when the horse leaps, so
/// that a quick turn does not throw the picture about and a jump is seen as one.
/// </summary>
public sealed class CameraCarrier : Component, ILateStep
{
    private const float TurnReadiness = 5, RiseReadiness = 0.8f; // per second

    private Quaternion _turn = Quaternion.Identity;
    private float _aboveGround;

    void ILateStep.LateStep(float seconds)
    {
        var horse = Object.Parent!;
        _turn = Quaternion.Slerp(_turn, horse.Rotation, 1 - MathF.Exp(-TurnReadiness * seconds));
        var ground = World.Space.HeightAt(horse.Position);
        _aboveGround = float.Lerp(_aboveGround, horse.Position.Y - ground, 1 - MathF.Exp(-RiseReadiness * seconds));
        Object.Place(horse.Position with { Y = ground + _aboveGround }, _turn);
    }
}
