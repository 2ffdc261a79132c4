/*
 * Hands the shared factory the four states that the rival moves between.
 */
namespace GameCore.Gameplay.AI.States;

public sealed class JacobNPCStatesFactory(Container container) : ActorStatesFactory(container,
    typeof(WaitJacobNPCState), typeof(BreakJacobNPCState), typeof(FallJacobNPCState), typeof(StandUpJacobNPCState));
