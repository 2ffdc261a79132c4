/*
 * Picks a spot in the target workplace and walks there, and settles which place the next state
 * will watch. She starts watching when she has arrived or is no longer on her way.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Walks to some spot of the workplace.</summary>
internal sealed class MoveToInteractingPlaceAssistantManagerState(
    AssistantManagerStateMachine stateMachine,
    AssistantManager manager,
    NavMeshNavigator navigator,
    AssistantManagerAnimatorController animator)
    : IState, IUpdateableState
{
    private const int Attempts = 5;

    private Vector3 _target;

    public void Enter()
    {
        var workplace = manager.TargetWorkplace!;
        navigator.EnableAgent();
        _target = FindSpot(workplace);
        manager.TargetInteractablePlace = workplace.GetActorInteractablePlace();
        navigator.MoveTo(_target, workplace.Object.Forward);
    }

    /// <summary>Where something has been built on her spot meanwhile, she stays as near as she gets.</summary>
    public void Update()
    {
        animator.PlayMoveAnimation(navigator.Velocity);
        if (navigator.HasArrived(_target) || !navigator.NavMeshAgent.IsOnWay) stateMachine.Enter<InteractionAssistantManagerState>();
    }

    public void Exit() { }

    /// <summary>
    /// Takes the first of up to five random points to which a path can be found; if there is none,
    /// the workplace's own position serves instead.
    /// </summary>
    private Vector3 FindSpot(AssistantWorkplaceVolume workplace)
    {
        var height = manager.Object.Position.Y;
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            var point = workplace.GetRandomPointInVolume();
            // The random point is flat, so its Y becomes the depth and her own height goes
            // between: (2, 5) at height 1 gives (2, 1, 5).
            var spot = new Vector3(point.X, height, point.Y);
            if (navigator.CalculatePath(spot, out _)) return spot;
        }
        return workplace.Object.Position.WithY(height);
    }
}
