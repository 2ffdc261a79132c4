namespace GameCore.Gameplay;

/// <summary>
/// What the rider carries goes behind the saddle while he rides, and back into his arms afterwards. What is left of it closes up when he gives
/// some away, so that nothing hangs in the air where the rest was.
/// </summary>
public sealed class SaddleLoad : Component
{
    private const float Seconds = 0.4f, SecondsToClose = 0.2f;

    private IItemSlot[] _inOrder = []; // those with something in them first
    private Vector3[] _places = [];
    private Vector3 _inArms;
    private bool _isInSaddle;

    /// <summary>As seen from the rider in the saddle.</summary>
    public required Vector3 BehindSaddle { get; init; }

    protected override void OnCreated()
    {
        _inArms = Object.LocalPosition;
        var load = Object.Get<IItemHolder>();
        _inOrder = [.. load.Slots];
        _places = [.. load.Slots.Select(static slot => slot.Transform.LocalPosition)];
        load.OnHeld += (_, _) => CloseUp();
        load.OnReserved += (_, _) => CloseUp();
        load.OnUnreserved += (_, _) => CloseUp();
    }

    [Inject]
    private void Construct(IMessagingClient messages)
    {
        messages.Subscribe<HorseMountedMessage>(_ => Move(isInSaddle: true), SubscriptionType.Disposable);
        messages.Subscribe<HorseDismountMessage>(_ => Move(isInSaddle: false), SubscriptionType.Disposable);
        messages.Subscribe<HorseDismountedMessage>(_ => Move(isInSaddle: false), SubscriptionType.Disposable); // also when the horse is gone all at once
    }

    private void Move(bool isInSaddle)
    {
        _isInSaddle = isInSaddle;
        Move(Object, isInSaddle ? BehindSaddle : _inArms, Seconds);
        CloseUp();
    }

    private void CloseUp()
    {
        var filled = 0;
        for (var i = 0; i < _inOrder.Length; i++)
        {
            var slot = _inOrder[i];
            if (slot.IsFree) continue;
            Array.Copy(_inOrder, filled, _inOrder, filled + 1, i - filled);
            _inOrder[filled++] = slot;
        }
        var away = new Vector3(1, 1, _isInSaddle ? -1 : 1); // from him
        for (var i = 0; i < _places.Length; i++) Move(_inOrder[i].Transform, _places[i] * away, SecondsToClose);
    }

    private static void Move(SceneObject one, Vector3 to, float seconds)
    {
        one.StopTweens();
        if (one.LocalPosition != to) one.MoveLocalTo(to, seconds);
    }
}
