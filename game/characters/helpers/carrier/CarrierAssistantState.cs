/*
 * Gives a carrier's states shared access to the carrier, his navigator and his hands, and keeps
 * the walking animation in step with the navigator's speed.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>What all states of a carrier have at hand.</summary>
internal abstract class CarrierAssistantState(
    CarrierAssistantStateMachine stateMachine,
    CarrierAssistant carrier,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : IState, IUpdateableState
{
    protected CarrierAssistantStateMachine StateMachine => stateMachine;

    protected CarrierAssistant Carrier => carrier;

    protected NavMeshNavigator Navigator => navigator;

    protected IItemHolder Hands => carrier.ItemHolder;

    public abstract void Enter();

    public virtual void Exit() { }

    /// <summary>
    /// Overrides call this first, or the animation would stop following his speed.
    /// </summary>
    public virtual void Update() => animator.PlayMoveAnimation(navigator.Velocity);

    protected void Search() => stateMachine.Enter<FindWorkplaceCarrierAssistantState>();
}
