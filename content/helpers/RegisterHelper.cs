using Content.Places;
using Content.Tables;

namespace Content.Helpers;

/// <summary>Stands where a guest waits for somebody: behind a counter, or beside a horse.</summary>
internal static class RegisterHelper
{
    public static AssistantSpawner Build(Job job) => job.Offer(new RegisterAssistantFactory
    {
        AssistantWorldHolder = job.Home,
        AssistantsData = job.Both(static () => [new RegisterAssistantStateMachineInstaller(), new RegisterAssistant()]),
        RegistrationSpots = [.. job.Served.Select(place => Spot(place, job))],
        WorkPlaces = job.Served,
    });

    private static RegistrationSpot Spot(ActorInteractablePlace place, Job job) => new()
    {
        ActorHolder = place.ActorHolder,
        InteractableArea = place.Object.Get<WorkSpot>().Post,
        FirstTime = job.FirstTimes?.Working(place.Object, MissionKind.Interact, MissionKind.InteractableArea),
    };
}
