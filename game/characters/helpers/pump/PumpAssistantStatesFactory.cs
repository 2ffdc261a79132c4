/*
 * Hands the base factory the container and the idle and pumping state types.
 */
namespace GameCore.Gameplay.AI;

public sealed class PumpAssistantStatesFactory(Container container) : ActorStatesFactory(container,
    typeof(IdlePumpAssistantState),
    typeof(PumpPumpAssistantState));
