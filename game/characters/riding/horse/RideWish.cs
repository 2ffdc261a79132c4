namespace GameCore.Gameplay.Riding;

/// <summary>
/// The player wants to ride: he has called his horse, or was put on his feet only to work or to clear something. Once he walks on she comes, and he gets
/// on as soon as she is with him, without another key. Who has got off by a key of his own wants to walk. Who calls her and takes his axe, or has
/// gone to work instead, has thought better of it, and so has who was to clear something and has taken up other work since.
/// </summary>
public sealed class RideWish : Component
{
    private const float AtHand = 1.6f, Reach = 3; // metres from the saddle: well within her ring, and for who runs
    private const float AStep = 1.4f; // metres
    private const float AFewSteps = 6; // metres: what the arrow shows him there he does on foot, too
    private const float BesidePost = 4.5f, InSight = 9; // the same for whatever lies beside his work, and for coins and goods
    private const float BetweenKeys = 0.5f; // seconds in which he may walk on
    private const float Moment = 1; // and for which he stands where he works

    private readonly List<Collider> _before = [];
    private IPlayer _player = null!;
    private Vector3? _post; // where he works meanwhile
    private Vector3? _workedAt; // also with his axe
    private double _begunAt;

    public bool IsOpen { get; private set; }

    /// <summary>He has got off to clear something.</summary>
    public bool IsForAxe { get; private set; }

    /// <summary>He walks away, and on foot, be it only for something beside his work. She keeps by his side.</summary>
    public bool IsLeaving => IsOpen && !IsClearing() && IsWalkingOn && _player.Intent.IsOnFoot && !IsAtPost && !(IsForAxe && IsBeforeMore());

    /// <summary>He goes on.</summary>
    public bool IsDue => IsLeaving && !IsOnErrand;

    /// <summary>And she is with him, so that nobody runs back to her against his key, and he has not just come to a mark.</summary>
    public bool IsMet => IsDue && IsWithHim && !IsBehindHim && (_player.IsSteered || !_player.Intent.IsOnMark);

    /// <summary>She stands at his side.</summary>
    public bool IsAtHand => IsWithin(AtHand);

    /// <summary>From there he runs to the saddle. No fence lies between them.</summary>
    public bool IsWithHim => IsWithin(Reach);

    /// <summary>Or a few steps further.</summary>
    public bool IsStraightAhead => IsWithin(AFewSteps);

    private bool IsBehindHim => Vector3.Dot(Rider.Forward, Object.Position - Rider.Position) < -AStep;

    private SceneObject Rider => _player.MoveController.Transform;

    private bool IsWalkingOn => World.Clock.Time - _player.Intent.SteeredAt < BetweenKeys;

    /// <summary>Until he turns away from it and has left its paint.</summary>
    private bool IsAtPost => _post is { } post && (Vector3.Distance(Rider.Position, post) is var away && away < NearMark.OnPaint
        || away < NearMark.HalfStep && Vector3.Dot(Rider.Forward, post - Rider.Position) > 0);

    /// <summary>He may only fetch something from beside his work, and go back to it, or has seen coins or goods a little further on.</summary>
    private bool IsOnErrand => _workedAt is { } work && Vector3.Distance(Rider.Position, work) is var away
        && (away < BesidePost && _post != null && _player.Intent is { IsBeforeMark: true } or { IsBesideCoins: true } or { Done: Intent.Deed.Earned }
            || away < InSight && _player.Intent.IsBeforeGoods);

    /// <param name="post">What he has to do first, and where he stands for it.</param>
    public void Begin(Vector3? post = null)
    {
        IsOpen = true;
        _begunAt = World.Clock.Time;
        _workedAt = _post = post;
        IsForAxe = false;
    }

    /// <param name="isSentOff">To clear something, and not by a key of his own.</param>
    public void GetOff(bool isSentOff = false)
    {
        _begunAt = World.Clock.Time;
        _workedAt = _post = null;
        IsOpen = isSentOff;
        IsForAxe = isSentOff || IsAtIt || IsSentNearby && _player.Intent.Goal!.Has<BreakableItem>(out _);
    }

    public void End() => IsOpen = false;

    /// <summary>What the arrow shows him a few steps away.</summary>
    public Vector3? FindWork() => IsSentNearby ? _player.Intent.Goal!.Position : null;

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    /// <summary>He has been clearing from the saddle, where no arrow points at it any more.</summary>
    private bool IsAtIt => World.Clock.Time - _player.Intent.SwungAt < Moment;

    private bool IsSentNearby => _player.Intent.Goal is { } goal && Vector3.Distance(goal.Position, _player.Intent.Here) < AFewSteps;

    /// <summary>He has taken up something else on his own feet. To be lifted onto her then would answer nothing that he does.</summary>
    private bool HasOtherWork => IsForAxe && !_player.IsHandsEmpty
        || _post == null && _player.Intent is { IsAtWork: true } rider && rider.HasSteppedSince(_begunAt) && rider.Rested(rider.SwungAt) > Moment;

    /// <summary>He may be on his way to something else for his axe, whoever has asked for it.</summary>
    private bool IsBeforeMore()
    {
        const float HalfWay = AFewSteps / 2;
        World.Space.InSphere(Rider.Position + Rider.Forward * HalfWay, HalfWay, _before, BreakableLayers.Item);
        foreach (var one in _before)
            if (one.Object.FindAbove<BreakableItem>() is { IsInteractable: true }) return true;
        return false;
    }

    private bool IsWithin(float metres) => Vector3.Distance(Rider.Position, Object.Position) < metres
        && World.Space.Ways is var ways && ways.IsStraight(ways.NearestFree(Rider.Position), Object.Position);

    private bool IsClearing()
    {
        if (IsForAxe && _player.Intent.IsSwinging) _workedAt = Rider.Position;
        IsOpen &= !HasOtherWork;
        if (IsForAxe) return IsSentNearby || _player.Intent.IsSwinging;
        IsOpen &= !_player.Intent.IsSwinging;
        return !IsOpen;
    }
}
