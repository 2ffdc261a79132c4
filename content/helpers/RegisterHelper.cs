using Content.Places;

namespace Content.Helpers;

/// <summary>Stands where a guest waits for somebody: behind a counter, or beside a horse.</summary>
internal static class RegisterHelper
{
    public static AssistantSpawner Build(Job job)
    {
        ActorInteractablePlace[] places = [.. job.WorkPlaces.Select(place => place.Get<ActorInteractablePlace>())];
        return job.Offer(new RegisterAssistantFactory
        {
            AssistantWorldHolder = job.Home,
            AssistantsData = job.Both(static () => [new RegisterAssistantStateMachineInstaller(), new RegisterAssistant()]),
            WorkPlaces = places,
            RegistrationSpots = [.. places.Select(place => new RegistrationSpot { ActorHolder = place.ActorHolder, InteractableArea = Post(place) })],
        });
    }

    /// <summary>A spot of its own behind the counter: that of the place comes and goes with each guest.</summary>
    private static InteractableArea Post(ActorInteractablePlace place) => Area.Add(place.Object, place.Object.Get<WorkSpot>().At, Handover.Carriers);
}
