namespace Content.Places;

/// <summary>
/// Once the rider sets to one of these works the camera leans in toward this object. It stays for the next horses, until he walks on or
/// calls his own.
/// </summary>
internal sealed class NearerLook(params WaitTimeInAreaInteractionBehavior[] works) : Component
{
    private const float Stride = 0.35f, There = 4; // metres

    private ICameraController _camera = null!;
    private IMessagingClient _messages = null!;
    private Routine _looking;
    private IEnumerable<Wait>? _look;
    private SceneObject _rider = null!;
    private IPlayer _player = null!;
    private Vector3 _calledFrom = new(float.PositiveInfinity); // there he looks out for his horse

    protected override void OnCreated()
    {
        foreach (var work in works) work.OnWorkerChanged += () => Notice(work.Worker);
        _messages.Subscribe<HorseCallRequestMessage>(LookUp, SubscriptionType.Disposable);
    }

    protected override void OnDestroyed() => _messages.Unsubscribe<HorseCallRequestMessage>(LookUp);

    [Inject]
    private void Construct(ICameraController camera, IMessagingClient messages, IPlayer player)
    {
        _player = player;
        _camera = camera;
        _messages = messages;
    }

    private void LookUp(HorseCallRequestMessage message)
    {
        _calledFrom = _player.MoveController.Transform.Position;
        if (_looking.IsRunning) _camera.LeanBack();
    }

    private void Notice(IInteractionEntity? worker)
    {
        if (_looking.IsRunning || worker is not Player rider) return;
        _rider = rider.Object;
        _looking = Run(_look ??= Look());
    }

    private bool IsOnFoot => _player.CurrentMoveController == _player.MoveController && _player.MoveController.IsEnabled;

    /// <summary>Who has come on his horse gets off first.</summary>
    private IEnumerable<Wait> Look()
    {
        while (!IsOnFoot && Vector3.Distance(_rider.Position, Object.Position) < There) yield return Wait.Frame;
        if (!IsOnFoot) yield break;
        var spot = _rider.Position;
        if (Vector3.Distance(spot, _calledFrom) >= Stride) _camera.LeanIn(Object.Position);
        while (Vector3.Distance(_rider.Position, spot) < Stride) yield return Wait.Frame;
        _camera.LeanBack();
    }
}
