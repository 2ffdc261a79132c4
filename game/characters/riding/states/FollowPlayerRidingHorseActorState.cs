namespace GameCore.Gameplay.AI.States;

/// <summary>Appears near the player, where the camera does not see it, and walks up.</summary>
internal sealed class FollowPlayerRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    NavMeshNavigator navigator,
    RidingHorseAnimatorController animator,
    IMessagingClient messages,
    ICameraController camera,
    IPlayer player) : IState, IUpdateableState
{
    private const float NearestAppearance = 12, CloseEnough = 13, WithinCall = 49, NewWay = 0.25f; // squared distances
    private const float Step = 0.5f; // how many metres it looks ahead

    private Vector3 _playerLastPosition;
    private Action<HorseCallRequestMessage>? _hurry;

    public void Enter()
    {
        horse.Context.LeavingRider = null;
        navigator.EnableAgent();
        Appear();
        messages.Subscribe<HorseCallRequestMessage>(_hurry ??= Hurry, SubscriptionType.Disposable);
    }

    public void Update()
    {
        if (Vector3.DistanceSquared(player.MoveController.Transform.Position, _playerLastPosition) > NewWay) GoToPlayer();
        animator.SetVelocity(navigator.Velocity / navigator.MaxVelocity);
        var distance = navigator.GetSqrDistanceToTarget(_playerLastPosition);
        if (distance > CloseEnough && (distance > WithinCall || !ComesInTheWay())) return;
        animator.Greet();
        machine.Enter<StandbyRidingHorseActorState>();
    }

    public void Exit() => messages.Unsubscribe<HorseCallRequestMessage>(_hurry!);

    private void Hurry(HorseCallRequestMessage message)
    {
        horse.Context.IsCalled = true;
        Appear();
    }

    private void Appear()
    {
        navigator.SetToNavMesh(GetNearSpawnPosition());
        GoToPlayer();
    }

    private void GoToPlayer()
    {
        _playerLastPosition = player.MoveController.Transform.Position;
        navigator.MoveTo(player.MoveController.Transform);
    }

    /// <summary>It stops before a place at which the player works.</summary>
    private bool ComesInTheWay() =>
        !horse.Workplaces.AreNear(horse.Object.Position) && horse.Workplaces.AreNear(horse.Object.Position + horse.Object.Forward * Step);

    /// <summary>The corner of its way that is nearest to the player, but neither seen nor too close. A horse in sight does not vanish.</summary>
    private Vector3 GetNearSpawnPosition()
    {
        if (camera.IsVisibleView(horse.Object.Position)) return horse.Object.Position;
        var goal = player.MoveController.Transform.Position;
        if (!navigator.CalculatePath(goal, out var path) && !FindWayFromOutside(goal, path)) horse.World.Log.Error("[RidingHorse] Path is invalid");
        for (var i = path.Corners.Count - 1; i >= 0; i--)
            if (!camera.IsVisibleView(path.Corners[i]) && Vector3.DistanceSquared(path.Corners[i], goal) >= NearestAppearance) return path.Corners[i];
        return horse.Object.Position;
    }

    /// <summary>Something has been built where it stood. Its way then begins at the nearest ground that the player can reach.</summary>
    private bool FindWayFromOutside(Vector3 goal, Way path)
    {
        if (!horse.World.Space.Ways.Find(goal, horse.Object.Position, path)) return false;
        path.Corners.Reverse();
        navigator.SetToNavMesh(path.Corners[0]);
        return true;
    }
}
