namespace Content.Places;

/// <summary>Once the rider sets to one of these works the camera leans in toward this object. It stays for the next horses, until he walks on.</summary>
internal sealed class NearerLook(params WaitTimeInAreaInteractionBehavior[] works) : Component
{
    private const float Stride = 0.35f;

    private ICameraController _camera = null!;
    private Routine _looking;
    private IEnumerable<Wait>? _look;
    private SceneObject _rider = null!;

    protected override void OnCreated()
    {
        foreach (var work in works) work.OnWorkerChanged += () => Notice(work.Worker);
    }

    [Inject]
    private void Construct(ICameraController camera) => _camera = camera;

    private void Notice(IInteractionEntity? worker)
    {
        if (_looking.IsRunning || worker is not Player rider) return;
        _rider = rider.Object;
        _looking = Run(_look ??= Look());
    }

    private IEnumerable<Wait> Look()
    {
        var spot = _rider.Position;
        _camera.LeanIn(Object.Position);
        while (Vector3.Distance(_rider.Position, spot) < Stride) yield return Wait.Frame;
        _camera.LeanBack();
    }
}
