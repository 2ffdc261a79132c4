using Content.Places;

namespace Content.Helpers;

/// <summary>Runs the tills at the gate.</summary>
internal static class TillHelper
{
    /// <param name="home">Where the helper is hired, and rests.</param>
    /// <param name="id">Under which it is remembered who was hired.</param>
    /// <param name="stars">What the player gets for it.</param>
    /// <param name="tills">What there is to serve.</param>
    /// <param name="basic">What the usual helper looks like.</param>
    /// <param name="star">And the fast one.</param>
    public static AssistantSpawner Build(
        SceneObject home,
        string id,
        int stars,
        IReadOnlyList<ActorInteractablePlace> tills,
        Template basic,
        Template star) => home.Add(new AssistantSpawner
        {
            UniqueID = id,
            Stars = stars,
            AssistantFactory = home.Add(new RegisterAssistantFactory
            {
                AssistantWorldHolder = home,
                AssistantsData = HelperTemplate.Both(
                basic,
                star,
                "Serves at the tills.",
                static () => [new RegisterAssistantStateMachineInstaller(), new RegisterAssistant()]),
                WorkPlaces = tills,
                RegistrationSpots = [.. tills.Select(till => new RegistrationSpot { ActorHolder = till.ActorHolder, InteractableArea = Post(till) })],
            }),
        });

    /// <summary>A spot of its own behind the counter: that of the till comes and goes with each guest.</summary>
    private static InteractableArea Post(ActorInteractablePlace till) =>
        Area.Add(till.Object, till.Object.Get<WaitTimeInAreaInteractionBehavior>().InteractableArea.Object.LocalPosition, Handover.Carriers);
}
