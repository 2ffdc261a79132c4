using Content.Places;

namespace Content.Helpers;

/// <summary>Stands where a guest waits for somebody: behind a counter, or beside a horse.</summary>
internal static class RegisterHelper
{
    public static AssistantSpawner Build(Job job) => job.Offer(new RegisterAssistantFactory
    {
        AssistantWorldHolder = job.Home,
        AssistantsData = job.Both(static () => [new RegisterAssistantStateMachineInstaller(), new RegisterAssistant()]),
        RegistrationSpots = [.. job.Served.Select(Spot)],
        WorkPlaces = job.Served,
    });

    private static RegistrationSpot Spot(ActorInteractablePlace place) =>
        new() { ActorHolder = place.ActorHolder, InteractableArea = place.Object.Get<WorkSpot>().Post };
}
