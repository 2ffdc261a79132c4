namespace GameCore.Gameplay.Riding;

// How it comes to stand where its rider wants to, and takes a step of its own.
public sealed partial class RidingMoveController
{
    private const float BetweenKeys = 0.04f; // seconds in which nobody has let go yet
    private const float SoftestStop = 9, HardestStop = 45; // metres per second that it loses in a second
    private const float StepPace = 1.8f, Trot = 3.4f; // metres a second, for a few steps and for more
    private const float There = 0.25f, AFewSteps = 4, Round = 4.5f; // metres: the latter more than straight on
    private const float AFewBack = 2.6f, Behind = 0.6f; // metres, and the cosine of an angle: for so little it does not turn round
    private const float FewSteps = 2.5f; // seconds: held up for longer than its way takes it gives it up
    private const float Tap = 0.25f; // seconds that a short press lasts at most
    private const float Step = 0.9f, Brisk = 2.6f; // metres that it is worth, and metres a second at which it is taken
    private const float Slant = 0.9f; // metres to the side for each one ahead: to anything further aside it would have to turn

    private float _looseFor = float.PositiveInfinity; // seconds since the reins were let go
    private float _heldFor; // seconds
    private Vector3 _heldAt; // where it was when its rider pressed a key
    private Vector3 _key; // where that has pointed; nothing once work or somebody else has turned it
    private float? _braking; // for a mark
    private readonly LastMetres _lastMetres = new();
    private readonly OwnWay _ownWay = new();
    private Vector3? _ownGoal;
    private bool _isBacking; // it looks on where its rider rode
    private double _givesUpAt;
    private Vector3? _unreached; // where its last own way should have led

    /// <summary>It is on its way to where it wants to by itself, be it that it only turns there.</summary>
    public bool IsStepping => _ownGoal != null;

    /// <summary>Its last steps of its own were for somebody else.</summary>
    public bool IsMakingRoom { get; private set; }

    /// <summary>It has tried to get there and found no way, and nobody has called it off.</summary>
    public bool HasGivenUp(Vector3 spot) => _unreached == spot;

    private Halt Halt => field ??= new(World);

    private float Braking => _braking ?? EndMoveAcceleration * _haste * _haste;

    private float OwnPace => _lastMetres.IsOn ? _lastMetres.PaceAt(Object.Position)
        : _ownGoal == null ? MoveSpeed : _ownWay.Length > AFewSteps ? Trot : StepPace;

    /// <summary>Goes there at a walk, until it is steered, and trots where that leads round something. For what lies right behind it, it steps back.</summary>
    public void StepUpTo(Vector3 spot)
    {
        IsMakingRoom = false;
        _lastMetres.End();
        _ownWay.Begin(World.Space.Ways, Object.Position, spot, Vector3.Distance(Object.Position, spot) + Round);
        _ownGoal = spot;
        _unreached = null;
        var way = (spot - Object.Position).WithY(0);
        _isBacking = way.Length() < AFewBack && _ownWay.Length < way.Length() + There && Vector3.Dot(way.Direction(), Object.Forward) < -Behind;
        _givesUpAt = World.Clock.Time + MathF.Max(FewSteps, _ownWay.Length / OwnPace * 1.5f);
    }

    /// <summary>Goes there for somebody else.</summary>
    public void MakeRoom(Vector3 spot)
    {
        StepUpTo(spot);
        IsMakingRoom = true;
    }

    /// <summary>Where it goes now, be it by itself.</summary>
    private Vector3 FindWay(Vector2 input, float seconds)
    {
        if (input != default)
        {
            TakeReins();
            _heldFor += seconds;
            _key = ToWorld(input);
            return RoundCorner(_key, seconds);
        }
        var wasHeld = _looseFor < BetweenKeys;
        _looseFor += seconds;
        if (wasHeld && _looseFor >= BetweenKeys) ComeToRest();
        if (_lastMetres.Next(Object.Position, _isStopped, seconds) is { } on) return Body.FeelAhead(on, Reach);
        if (_ownGoal is not { } goal) return default;
        var way = (_ownWay.Next(Object.Position) - Object.Position).WithY(0);
        var isThere = Vector3.Distance(Object.Position.WithY(goal.Y), goal) <= There;
        if (!isThere && World.Clock.Time < _givesUpAt) return RoundCorner(Vector3.Normalize(way), seconds);
        _unreached = isThere ? null : goal;
        _ownGoal = null;
        return default;
    }

    /// <summary>Where others push it while it stands its rider has not come by himself.</summary>
    private void NotePushes()
    {
        const float Moment = 0.1f; // seconds
        if (Body.IsPushed) _player!.Intent.BeLed(Moment);
    }

    private void TakeReins()
    {
        IsMakingRoom = false;
        if (_isBacking) (_isBacking, _currentSpeed) = (false, 0);
        if (_looseFor > 0) Snag.Forget();
        if (_looseFor > BetweenKeys) (_heldFor, _heldAt) = (0, Object.Position);
        _looseFor = 0;
        _braking = null;
        _ownGoal = null;
        _lastMetres.End();
    }

    /// <summary>On the mark that its rider means, in one movement. A short press is worth a step, wherever it leads.</summary>
    private void ComeToRest()
    {
        if (_heldFor == 0) return; // he has only got on
        var brakes = _currentSpeed * _currentSpeed / 2;
        if (_heldFor < Tap && brakes / Braking < Step) GoTo(Halt.FindStep(_heldAt, _key)?.Spot ?? _heldAt + _key * Step, brakes);
        else if (Halt.FindSpot(Object.Position, Way, brakes / Braking) is { } mark)
        {
            var to = (mark.Spot - Object.Position).WithY(0);
            var ahead = Vector3.Dot(to, Way);
            if (mark.IsOfUse && (to - Way * ahead).Length() < ahead * Slant) GoTo(mark.Spot, brakes);
            else _braking = ahead > 0 ? Math.Clamp(brakes / ahead, SoftestStop, HardestStop) : HardestStop;
        }
    }

    private void GoTo(Vector3 spot, float brakes)
    {
        _braking = Math.Clamp(brakes / Vector3.Distance(Object.Position, spot), SoftestStop, HardestStop);
        _lastMetres.Begin(Object.Position, spot, MathF.Max(_currentSpeed, Brisk), _braking.Value);
    }
}
