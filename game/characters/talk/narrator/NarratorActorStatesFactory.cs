/*
 * Hands the shared factory the one state that the narrator can enter.
 */
namespace GameCore.Gameplay.AI.States;

public sealed class NarratorActorStatesFactory(Container container) : ActorStatesFactory(container, typeof(IdleNarratorActorState));
