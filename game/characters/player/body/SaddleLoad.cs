namespace GameCore.Gameplay;

/// <summary>
/// What the rider carries goes behind the saddle while he rides, and back into his arms afterwards. Who gets off for something that takes both hands
/// leaves it there until he rides on, gives or takes something, or goes far from his horse. What is left of it closes up when he gives some away, so
/// that nothing hangs in the air where the rest was.
/// </summary>
public sealed class SaddleLoad : Component, ILateStep
{
    private const float Seconds = 0.4f, SecondsToClose = 0.2f;
    private const float Far = 15; // metres

    private IItemSlot[] _inOrder = []; // those with something in them first
    private Vector3[] _places = [];
    private Vector3 _inArms;
    private bool _isInSaddle;
    private SceneObject? _saddle; // behind which it waits for him

    /// <summary>As seen from the rider in the saddle.</summary>
    public required Vector3 BehindSaddle { get; init; }

    /// <summary>It waits on his horse, and he is on foot.</summary>
    public bool IsLeft => _saddle != null;

    private CharacterItemHolderController? Arms => Object.FindAbove<CharacterItemHolderController>();

    /// <summary>It stays on the horse from which he gets off, and stays his.</summary>
    public void Leave(SceneObject saddle)
    {
        if (Object.Get<IItemHolder>().IsEmpty) return;
        _saddle = saddle;
        Arms?.IsLoadElsewhere = true;
    }

    void ILateStep.LateStep(float seconds)
    {
        if (_saddle is not { } saddle) return;
        if (saddle.IsAlive() && saddle.IsActive && Vector3.Distance(saddle.Position, Object.Parent!.Position) < Far)
            Object.Place(saddle.ToWorld(BehindSaddle), saddle.Rotation);
        else Move(isInSaddle: false);
    }

    protected override void OnCreated()
    {
        _inArms = Object.LocalPosition;
        var load = Object.Get<IItemHolder>();
        _inOrder = [.. load.Slots];
        _places = [.. load.Slots.Select(static slot => slot.Transform.LocalPosition)];
        load.OnHeld += (_, _) => Change();
        load.OnReserved += (_, _) => Change();
        load.OnUnreserved += (_, _) => Change();
    }

    [Inject]
    private void Construct(IMessagingClient messages)
    {
        messages.Subscribe<HorseMountedMessage>(_ => Move(isInSaddle: true), SubscriptionType.Disposable);
        messages.Subscribe<HorseDismountMessage>(_ => GetOff(), SubscriptionType.Disposable);
        messages.Subscribe<HorseDismountedMessage>(_ => GetOff(), SubscriptionType.Disposable); // also when the horse is gone all at once
    }

    private void GetOff()
    {
        if (_saddle == null) Move(isInSaddle: false);
    }

    private void Change()
    {
        if (_saddle == null) CloseUp();
        else Move(isInSaddle: false);
    }

    private void Move(bool isInSaddle)
    {
        _isInSaddle = isInSaddle;
        Move(Object, isInSaddle ? BehindSaddle : _inArms, Seconds);
        CloseUp();
        if (_saddle == null) return;
        _saddle = null;
        Object.TurnLocalTo(Quaternion.Identity, Seconds);
        Arms?.IsLoadElsewhere = false;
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
