namespace Content.Places;

/// <summary>
/// Once the rider sets to one of these works the camera leans in toward this object. It stays for the next horses, until he walks on,
/// calls his own, or lets one wait.
/// </summary>
internal sealed class NearerLook(params WaitTimeInAreaInteractionBehavior[] works) : Component
{
    private const float Stride = 0.35f, There = 4; // metres
    private const float Patience = 1; // seconds

    private ICameraController _camera = null!;
    private IMessagingClient _messages = null!;
    private Routine _looking;
    private IEnumerable<Wait>? _look;
    private Player _rider = null!;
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
        _rider = rider;
        _looking = Run(_look ??= Look());
    }

    private Vector3 Rider => _rider.Object.Position;

    private bool IsOnFoot => _player.CurrentMoveController == _player.MoveController && _player.MoveController.IsEnabled;

    /// <summary>A horse stands there, and he does nothing for it.</summary>
    private bool IsAwaited
    {
        get
        {
            foreach (var work in works)
                if (work.IsWorking && work.Worker != _rider) return true;
            return false;
        }
    }

    /// <summary>Who has come on his horse gets off first.</summary>
    private IEnumerable<Wait> Look()
    {
        while (!IsOnFoot && Vector3.Distance(Rider, Object.Position) < There) yield return Wait.Frame;
        if (!IsOnFoot) yield break;
        var spot = Rider;
        if (Vector3.Distance(spot, _calledFrom) >= Stride) _camera.LeanIn(Object.Position);
        for (var awaited = 0f; Vector3.Distance(Rider, spot) < Stride && awaited < Patience; awaited = IsAwaited ? awaited + World.Clock.Delta : 0)
        {
            if (!_rider.IsSteered) spot = Rider; // a step of his own leads to the mark
            yield return Wait.Frame;
        }
        _camera.LeanBack();
    }
}
