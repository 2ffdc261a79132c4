/*
 * Builds the register assistant's context from the given tills, with AssistantWorldHolder as his
 * resting place.
 */
namespace GameCore.Gameplay.AI;

public sealed class RegisterAssistantFactory : AssistantFactory
{
    public required IReadOnlyList<RegistrationSpot> RegistrationSpots { get; init; }

    protected override IActorContext MakeContext() => new RegisterAssistantContext(AssistantWorldHolder, RegistrationSpots);
}
