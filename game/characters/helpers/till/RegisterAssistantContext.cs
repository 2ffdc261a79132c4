namespace GameCore.Gameplay.AI;

public sealed record RegisterAssistantContext(SceneObject DefaultLocation, IReadOnlyList<RegistrationSpot> Spots) : IActorContext;
