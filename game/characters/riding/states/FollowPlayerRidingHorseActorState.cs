namespace GameCore.Gameplay.AI.States;

/// <summary>Appears near the player, where the camera does not see it, and walks up.</summary>
public sealed class FollowPlayerRidingHorseActorState(
    RidingHorseStateMachine machine, RidingHorseActor horse, NavMeshNavigator navigator, RidingHorseAnimatorController animator, IMessagingClient messages,
    ICameraController camera, IPlayer player) : IState, IUpdateableState
{
    private const float NearestAppearance = 12, CloseEnough = 13; // squared distances

    public void Enter()
    {
        navigator.EnableAgent();
        Appear();
        messages.Subscribe<HorseCallRequestMessage>(Hurry, SubscriptionType.Disposable);
    }

    public void Update()
    {
        navigator.MoveTo(player.MoveController.Transform);
        animator.SetVelocity(navigator.Velocity / navigator.MaxVelocity);
        if (navigator.GetSqrDistanceToTarget(player.MoveController.Transform.Position) <= CloseEnough) machine.Enter<StandbyRidingHorseActorState>();
    }

    public void Exit() => messages.Unsubscribe<HorseCallRequestMessage>(Hurry);

    private void Hurry(HorseCallRequestMessage message)
    {
        Appear();
        navigator.MoveTo(player.MoveController.Transform);
    }

    private void Appear() => navigator.SetToNavMesh(GetNearSpawnPosition());

    /// <summary>The corner of its way that is nearest to the player, but neither seen nor too close.</summary>
    private Vector3 GetNearSpawnPosition()
    {
        var goal = player.MoveController.Transform.Position;
        if (!navigator.CalculatePath(goal, out var path)) horse.World.Log.Error("[RidingHorse] Path is invalid");
        for (var i = path.Corners.Count - 1; i >= 0; i--)
            if (!camera.IsVisibleView(path.Corners[i]) && Vector3.DistanceSquared(path.Corners[i], goal) >= NearestAppearance) return path.Corners[i];
        return horse.Object.Position;
    }
}
