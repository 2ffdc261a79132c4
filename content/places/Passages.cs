using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>Where the rider only has to go: doors to other scenes, and spots to be found. Nothing marks them on the ground.</summary>
public static class Passages
{
    private const float Hesitation = 0.4f, UntilGone = 10; // once he has passed, the door is not asked again while the scene changes
    public const float RoadWidth = 3.4f, Beside = 2.2f; // metres

    public static void Build(SceneObject root, Scenery scenery, string from)
    {
        List<(During, SceneObject)> opened = [];
        foreach (var mark in scenery.Marks)
        {
            if (mark.Kind is not (MarkKind.Door or MarkKind.Gate or MarkKind.Exit or MarkKind.Zone)) continue;
            var spot = root.AddChild($"{mark.Place.Name}.{mark.Kind.Word}", mark.Position).Off();
            if (mark.Kind == MarkKind.Zone) Zone(spot, mark, scenery);
            else Door(spot, mark.Kind == MarkKind.Door ? Doorstep(spot) : AcrossRoad(spot), mark.What, from);
            opened.Add((mark.During, spot));
        }
        root.Add(new OpensWithMissions(opened));
    }

    private static InteractableArea Doorstep(SceneObject spot) => Area.Add(spot, default, InteractionEntityType.Player, isStrict: true);

    private static InteractableArea AcrossRoad(SceneObject spot) =>
        Area.Add(spot, default, InteractionEntityType.Player, size: RoadWidth, when: InteractionType.InteractWhenTriggered);

    private static void Door(SceneObject spot, InteractableArea area, string scene, string from)
    {
        spot.Add(new Thoroughfare()); // whoever went to his horse there would be gone
        spot.Add(new PlayerInteractablePlace
        {
            InteractionChain = new(
                spot.Add(new WaitTimeInAreaInteractionBehavior { Time = Hesitation, InteractableArea = area }),
                spot.Add(new LoadLevelInteractionBehavior { LoadScene = scene, SpawnPointId = Arrivals.From(from) }),
                spot.Add(new DelayInteractionBehavior { Delay = UntilGone })),
        });
    }

    private static void Zone(SceneObject spot, Mark mark, Scenery scenery)
    {
        var area = Area.Add(spot, default, InteractionEntityType.Player, id: mark.Place.Name);
        foreach (var thing in scenery.FoundAt(mark)) // whoever stands anywhere beside it has come to it
            area.Object.Add(Area.Ground(Shape.Cylinder(Beside, 2, thing.Position - mark.Position + Vector3.UnitY)));
        if (scenery.FlightGoalOver(mark) is { } middle) spot.Add(new FlightGoal { Middle = spot.AddChild("FlightGoal", middle - mark.Position) });
        spot.Add(new DiscoveryZone { UniqueID = mark.Place.Name, InteractableArea = area });
    }
}
