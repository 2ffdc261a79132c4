namespace GameCore.Gameplay;

/// <summary>
/// Whoever presses a key while the camera looks elsewhere wants to go on, so it comes back at once, also for the one that calls his horse. For who
/// still holds the one with which he was running when it left it comes back as soon as he has seen where it goes.
/// </summary>
internal sealed class CameraRecall : IDisposable
{
    private const float SameWay = 0.5f; // the cosine of 60 degrees: running hands are never quite still
    private const float Glance = 0.6f; // seconds for which it has to be in the picture

    private readonly World _world;
    private readonly SimpleInput _steering;
    private readonly ICameraController _camera;
    private readonly IDisposable _watching;
    private Vector2 _before;
    private float _seen;

    public CameraRecall(World world, SimpleInput steering, ICameraController camera)
    {
        _world = world;
        _steering = steering;
        _camera = camera;
        _watching = world.Frame.On(Phase.Steps, Watch);
    }

    public void Dispose() => _watching.Dispose();

    private void Watch()
    {
        var way = _steering.Way;
        _seen = _camera.LooksAt is not { } goal || !goal.IsAlive() ? 0 : _camera.IsVisibleView(goal.Position) ? _seen + _world.Clock.Delta : _seen;
        if (_world.Input.WasPressed(Key.Space)) _camera.ComeBack();
        if (way == default || !_camera.IsAway) _before = way;
        else if (_seen > Glance || Vector2.Dot(way, _before) <= SameWay * way.Length() * _before.Length()) _camera.ComeBack();
    }
}
