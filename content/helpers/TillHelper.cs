using Content.Places;
using AssistantType = GameCore.Gameplay.AI.AssistantData.AssistantType;

namespace Content.Helpers;

/// <summary>Runs the tills at the gate.</summary>
internal static class TillHelper
{
    private const float Pace = 2.5f, StarPace = 4;

    /// <param name="home">Where the helper is hired, and rests.</param>
    /// <param name="id">Under which it is remembered who was hired.</param>
    /// <param name="stars">What the player gets for it.</param>
    /// <param name="tills">What there is to serve.</param>
    /// <param name="basic">What the usual helper looks like.</param>
    /// <param name="star">And the fast one.</param>
    public static AssistantSpawner Build(SceneObject home, string id, int stars, IReadOnlyList<ActorInteractablePlace> tills, Template basic, Template star) => home.Add(new AssistantSpawner
    {
        UniqueID = id,
        Stars = stars,
        AssistantFactory = home.Add(new RegisterAssistantFactory
        {
            AssistantWorldHolder = home,
            AssistantsData =
            [
                new() { Type = AssistantType.Basic, Template = Figure(basic, Pace), Description = "Serves at the tills." },
                new() { Type = AssistantType.RV, Template = Figure(star, StarPace), Description = "Serves at the tills, and runs." },
            ],
            WorkPlaces = tills,
            RegistrationSpots = [.. tills.Select(till => new RegistrationSpot { ActorHolder = till.ActorHolder, InteractableArea = Post(till) })],
        }),
    });

    /// <summary>A spot of its own behind the counter: that of the till comes and goes with each guest.</summary>
    private static InteractableArea Post(ActorInteractablePlace till) =>
        Area.Add(till.Object, till.Object.Get<WaitTimeInAreaInteractionBehavior>().InteractableArea.Object.LocalPosition, Handover.Carriers);

    private static Template Figure(Template look, float pace) => new($"{look.Name} helper", one =>
    {
        one.Add(new RegisterAssistantStateMachineInstaller());
        one.Add(new RegisterAssistant());
        one.Add(new Walker { Speed = pace });
        one.Add(new NavMeshNavigator());
        one.Add(new ActorAnimatorController());
        look.Build(one);
        var touch = one.AddChild("Touch");
        touch.Add(new Trigger { Shape = Shape.Cylinder(0.3f, 1.7f) });
        touch.Add(new Interactor { EntityType = InteractionEntityType.Assistant });
    });
}
