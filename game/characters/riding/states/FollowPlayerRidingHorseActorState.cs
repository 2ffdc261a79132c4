namespace GameCore.Gameplay.AI.States;

/// <summary>Appears near the player, where the camera does not see it, and walks up to a place at his side.</summary>
internal sealed class FollowPlayerRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    NavMeshNavigator navigator,
    RidingHorseAnimatorController animator,
    RestingPlaces places,
    IMessagingClient messages,
    ICameraController camera,
    IPlayer player) : IState, IPayloadState<HorseCallRequestMessage>, IUpdateableState
{
    private const float NearestAppearance = 12, CloseEnough = 13, NewWay = 0.25f; // squared distances
    private const float Berth = 2.4f; // metres between them on the way
    private const float Look = 1; // metres of its way between two looks
    private const float Gallop = 10, Haste = 1.2f; // metres a second, and how much of its distance it makes good in one

    private Vector3 _playerLastPosition;
    private Vector3? _place; // once he stands
    private Standing _why;
    private float _trot;
    private Action<HorseCallRequestMessage>? _hurry;

    private SceneObject Player => player.MoveController.Transform;

    public void Enter() => Come(Standing.Idle);

    public void Enter(HorseCallRequestMessage call) => Come(Standing.Called);

    public void Update()
    {
        if (Vector3.DistanceSquared(Player.Position, _playerLastPosition) > NewWay || _place == null && !player.IsMoving) GoToPlayer();
        navigator.NavMeshAgent.Speed = Math.Clamp(Vector3.Distance(horse.Object.Position, _playerLastPosition) * Haste, _trot, Gallop);
        animator.SetVelocity(navigator.Velocity / navigator.MaxVelocity);
        if (!HasCome()) return;
        animator.Greet();
        machine.Enter<StandbyRidingHorseActorState, Standing>(_why);
    }

    public void Exit()
    {
        navigator.NavMeshAgent.Speed = _trot;
        messages.Unsubscribe<HorseCallRequestMessage>(_hurry!);
    }

    private void Come(Standing why)
    {
        _why = why;
        _trot = navigator.MaxVelocity;
        navigator.EnableAgent();
        Appear();
        messages.Subscribe<HorseCallRequestMessage>(_hurry ??= Hurry, SubscriptionType.Disposable);
    }

    private void Hurry(HorseCallRequestMessage message)
    {
        _why = Standing.Called;
        Appear();
    }

    private void Appear()
    {
        navigator.SetToNavMesh(GetNearSpawnPosition());
        GoToPlayer();
    }

    /// <summary>Where it will rest is only worth looking for while he stands.</summary>
    private void GoToPlayer()
    {
        _playerLastPosition = Player.Position;
        var beside = player.IsMoving ? null : places.FindBeside(_why == Standing.Called);
        _place = player.IsMoving ? null : beside ?? Player.Position;
        navigator.MoveTo(beside ?? BeforePlayer(), Player.Forward, alignOnStop: false);
    }

    /// <summary>It never runs into him, also where it finds no place or he does not stop.</summary>
    private Vector3 BeforePlayer()
    {
        var here = horse.Object.Position;
        var away = here - Player.Position;
        return away.Length() <= Berth ? here : Player.Position + Vector3.Normalize(away) * Berth;
    }

    private bool HasCome() => _place != null && !navigator.NavMeshAgent.IsOnWay
        || navigator.GetSqrDistanceToTarget(_playerLastPosition) <= CloseEnough
            && (places.IsWellHere(_why == Standing.Called) || _place == _playerLastPosition);

    /// <summary>The point of its way that is nearest to the player, but neither seen nor too close. A horse in sight does not vanish.</summary>
    private Vector3 GetNearSpawnPosition()
    {
        if (camera.IsVisibleView(horse.Object.Position)) return horse.Object.Position;
        var goal = Player.Position;
        if (!navigator.CalculatePath(goal, out var path) && !FindWayFromOutside(goal, path)) horse.World.Log.Error("[RidingHorse] Path is invalid");
        for (var i = path.Corners.Count - 1; i > 0; i--)
        {
            var (corner, before) = (path.Corners[i], path.Corners[i - 1]);
            for (var share = 0f; share < 1; share += Look / MathF.Max(Look, Vector3.Distance(corner, before)))
                if (IsUnseen(Vector3.Lerp(corner, before, share), goal)) return Vector3.Lerp(corner, before, share);
        }
        return horse.Object.Position;
    }

    private bool IsUnseen(Vector3 point, Vector3 goal) => Vector3.DistanceSquared(point, goal) >= NearestAppearance && !camera.IsVisibleView(point);

    /// <summary>Something has been built where it stood. Its way then begins at the nearest ground that the player can reach.</summary>
    private bool FindWayFromOutside(Vector3 goal, Way path)
    {
        if (!horse.World.Space.Ways.Find(goal, horse.Object.Position, path)) return false;
        path.Corners.Reverse();
        navigator.SetToNavMesh(path.Corners[0]);
        return true;
    }
}
