namespace Content.Templates;

/// <summary>The arrow pops up, and shrinks away while the rider has arrived or would be hidden behind it.</summary>
internal sealed class ShyArrow : Component, ILateStep
{
    private const float Arrived = 1.1f, Covers = 0.85f, Middle = 0.45f, Seconds = 0.16f;

    private IPlayer _player = null!;
    private float _size;

    public Vector3 Centre => Object.Position + Vector3.UnitY * Middle;

    void ILateStep.LateStep(float seconds)
    {
        _size = Math.Clamp(_size + (IsInTheWay() ? -seconds : seconds) / Seconds, 0, 1);
        Object.LocalScale = new(_size * (2 - _size));
    }

    protected override void OnEnabled() => (_size, Object.LocalScale) = (0, Vector3.Zero);

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    private bool IsInTheWay()
    {
        var (rider, arrow) = (_player.CameraTarget.Position, Centre);
        if ((arrow - rider).WithY(0).Length() < Arrived) return true;
        if (World.Views.Camera is not { } camera) return false;
        var eye = camera.Object.Position;
        return Vector3.Cross(Vector3.Normalize(rider - eye), arrow - eye).Length() < Covers;
    }
}
