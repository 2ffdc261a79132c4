namespace Content.Templates;

/// <summary>The arrow pops up, and shrinks away while the rider has arrived or would be hidden behind it.</summary>
internal sealed class ShyArrow(SceneObject shape) : Component, ILateStep
{
    private const float Arrived = 1.1f, Covers = 0.85f, Middle = 0.45f, Seconds = 0.16f;
    private const float Nearer = 0.3f; // of the way to the camera

    private IPlayer _player = null!;
    private float _size;

    public Vector3 Centre => Object.Position + Vector3.UnitY * Middle;

    /// <summary>Somebody else shows it for now.</summary>
    public bool HasStandIn { get; set; }

    void ILateStep.LateStep(float seconds)
    {
        _size = _size.Toward(HasStandIn || IsInTheWay() ? 0 : 1, seconds / Seconds);
        // Nearer and smaller it looks the same, but no crown or wall beside its goal can swallow it.
        shape.Position = Vector3.Lerp(Object.Position, World.Views.Camera?.Object.Position ?? Object.Position, Nearer);
        shape.LocalScale = new((1 - Nearer) * _size * (2 - _size));
    }

    protected override void OnEnabled()
    {
        _size = 0;
        shape.LocalScale = Vector3.Zero;
    }

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    private bool IsInTheWay()
    {
        var rider = _player.CameraTarget.Position;
        var arrow = Centre;
        if ((arrow - rider).WithY(0).Length() < Arrived) return true;
        if (World.Views.Camera is not { } camera) return false;
        var eye = camera.Object.Position;
        return Vector3.Cross(Vector3.Normalize(rider - eye), arrow - eye).Length() < Covers;
    }
}
