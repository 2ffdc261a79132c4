namespace GameCore.Gameplay;

/// <summary>
/// What the rider carries goes behind the saddle while he rides, and back into his arms afterwards. Whoever clears something beside his horse leaves it
/// there until he rides on, gives or takes something, or goes far from her. Who works with his hands for a guest sets it down beside him until he takes a
/// step. What is left of it closes up when he gives some away, so that nothing hangs in the air where the rest was.
/// </summary>
public sealed class SaddleLoad : Component, ILateStep
{
    private const float Seconds = 0.4f, SecondsToClose = 0.2f;
    private const float Far = 15, Step = 0.7f; // metres from his horse, and from where he has set it down
    private const float AtHand = 5; // metres to his horse
    private const float Beside = 0.8f, Arc = 0.3f; // metres aside, and up for each metre

    private IItemSlot[] _inOrder = []; // those with something in them first
    private Vector3[] _places = [];
    private Vector3 _inArms;
    private bool _isInSaddle;
    private SceneObject? _saddle; // behind which it waits for him
    private SceneObject? _lastSaddle; // from which he has got off
    private (Vector3 Spot, Vector3 Rider)? _ground; // on which it waits, and where he stood then
    private Vector3 _from;
    private float _way; // that it has gone from there, from 0 to 1

    /// <summary>As seen from the rider in the saddle.</summary>
    public required Vector3 BehindSaddle { get; init; }

    /// <summary>There it is packed so much closer than in his arms, since a horse's back is short.</summary>
    public float SizeBehindSaddle { get; init; } = 1;

    /// <summary>Where each thing lies there, if not as in his arms: rather broad than high, or it would hide him when he rides away.</summary>
    public Vector3[]? Packed { get; init; }

    /// <summary>Holds it there, so that nothing lies on air above a round back.</summary>
    public SceneObject? Basket { get; init; }

    /// <summary>It waits on his horse, and he is on foot.</summary>
    public bool IsLeft => _saddle != null;

    private bool IsElsewhere => _saddle != null || _ground != null;

    private SceneObject Rider => Object.Parent!;

    private CharacterItemHolderController? Arms => Object.FindAbove<CharacterItemHolderController>();

    /// <summary>He gets off, and may leave it there. It stays his.</summary>
    public void GetOff(SceneObject saddle, bool isLeft)
    {
        _lastSaddle = saddle;
        if (isLeft && !Object.Get<IItemHolder>().IsEmpty) Leave(saddle);
    }

    /// <summary>Back behind the saddle, if his horse is at hand.</summary>
    public bool TryLeave()
    {
        if (_lastSaddle is not { } saddle || !IsWithin(AtHand, saddle)) return false;
        Leave(saddle);
        return true;
    }

    /// <summary>He needs both hands for what he turns to, and has nothing between it and himself. Nor does it vanish with his horse.</summary>
    public void SetDown(Vector3 work)
    {
        if (_ground != null) return;
        _ground = (FindGround(work), Rider.Position);
        _saddle = null;
        _isInSaddle = false;
        CloseUp();
        PutAway();
    }

    void ILateStep.LateStep(float seconds)
    {
        if (!IsElsewhere) return;
        if (_ground is var (_, rider) ? Vector3.Distance(Rider.Position, rider) > Step : !IsWithin(Far, _saddle!))
        {
            Move(isInSaddle: false);
            return;
        }
        _way = _way.Toward(1, seconds / Seconds);
        var to = _ground?.Spot ?? _saddle!.ToWorld(BehindSaddle);
        var height = Vector3.Distance(_from, to) * Arc * 4 * _way * (1 - _way);
        Object.Place(Vector3.Lerp(_from, to, _way) + Vector3.UnitY * height, _saddle?.Rotation ?? Quaternion.Identity);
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

    private void Leave(SceneObject saddle)
    {
        _saddle = saddle;
        _isInSaddle = true;
        CloseUp();
        PutAway();
    }

    private void PutAway()
    {
        Object.StopTweens();
        _from = Object.Position;
        _way = 0;
        Resize();
        Arms?.IsLoadElsewhere = true;
    }

    private bool IsWithin(float metres, SceneObject saddle) =>
        saddle.IsAlive() && saddle.IsActive && Vector3.Distance(saddle.Position, Rider.Position) < metres;

    private void Change()
    {
        if (!IsElsewhere) CloseUp();
        else Move(isInSaddle: false);
    }

    private void Move(bool isInSaddle)
    {
        _isInSaddle = isInSaddle;
        Move(Object, isInSaddle ? BehindSaddle : _inArms, Seconds);
        Resize();
        CloseUp();
        if (!IsElsewhere) return;
        _saddle = null;
        _ground = null;
        Object.TurnLocalTo(Quaternion.Identity, Seconds);
        Arms?.IsLoadElsewhere = false;
    }

    private void Resize()
    {
        var size = new Vector3(_isInSaddle ? SizeBehindSaddle : 1);
        if (Object.LocalScale != size) Object.ScaleTo(size, Seconds);
    }

    /// <summary>To his left or right in the picture, so that neither hides the other, and rather behind him.</summary>
    private Vector3 FindGround(Vector3 work)
    {
        var here = Rider.Position;
        var right = (World.Views.Camera?.Object.Right ?? Vector3.UnitX).WithY(0);
        var aside = Vector3.Normalize(right) * (Vector3.Dot(right, work - here) > 0 ? -Beside : Beside);
        var spot = World.Space.Ways.IsStraight(here, here + aside) ? here + aside : here - aside;
        return spot.WithY(World.Space.HeightAt(spot));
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
        var places = _isInSaddle && Packed != null ? Packed : _places;
        for (var i = 0; i < places.Length; i++) Move(_inOrder[i].Transform, places[i], SecondsToClose);
        Basket?.Active = _isInSaddle && filled > 0;
    }

    private static void Move(SceneObject one, Vector3 to, float seconds)
    {
        one.StopTweens();
        if (one.LocalPosition != to) one.MoveLocalTo(to, seconds);
    }
}
