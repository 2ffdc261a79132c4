using Content.Manners;
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>Where the rider only has to go: doors to other scenes, and spots to be found. Nothing marks them on the ground.</summary>
public static class Passages
{
    private const float Hesitation = 0.4f, UntilGone = 10; // once he has passed, the door is not asked again while the scene changes
    public const float RoadWidth = 3.4f, Beside = 2.2f; // metres
    private const float OverHat = 1.8f; // the same: the arrow means the door, and not who stands before it

    public static void Build(SceneObject root, Scenery scenery, string from)
    {
        List<(During, SceneObject)> opened = [];
        foreach (var mark in scenery.Marks)
        {
            if (mark.Kind is not (MarkKind.Door or MarkKind.Gate or MarkKind.Exit or MarkKind.Zone)) continue;
            var spot = root.AddChild($"{mark.Place.Name}.{mark.Kind.Word}", mark.Position).Off();
            if (mark.Kind == MarkKind.Zone) Zone(spot, mark, scenery);
            else if (mark.Kind == MarkKind.Door) Door(spot, Before(spot, mark), mark.What, from);
            else Road(spot, mark, from);
            opened.Add((mark.Kind == MarkKind.Zone ? UntilFound(mark) : mark.During, spot));
        }
        root.Add(new OpensWithMissions(opened));
    }

    private static InteractableArea Before(SceneObject spot, Mark door)
    {
        var step = spot.Add(new Doorstep(inside: door.Position + Vector3.Normalize(door.Place.Position.WithY(door.Y) - door.Position)));
        var area = Area.Add(spot, default, InteractionEntityType.Player, when: InteractionType.InteractWhileStay); // who rides on is not carried in
        area.Hesitation = step.Hesitation;
        spot.Add(new PointerClearance(OverHat));
        return area;
    }

    private static void Road(SceneObject spot, Mark mark, string from)
    {
        var road = spot.Add(new RoadOut(Angles.YawOf(mark.Position - mark.Place.Position)));
        var area = Area.Add(spot, default, InteractionEntityType.Player, size: RoadWidth, when: InteractionType.InteractWhenTriggered);
        Door(spot, area, mark.What, from).IsGettingReady = _ => !road.IsTaken;
        spot.Add(new FlightGoal { Middle = () => spot.World.Find<SceneryStage>()?.GateAt(mark.Place) }); // behind its arch one would see nothing but a way
    }

    /// <summary>Later he works there, and would still be taken for somebody who stands on a mark.</summary>
    private static During UntilFound(Mark zone) =>
        zone.Missions is [.., var last] ? zone.During with { Until = Math.Min(zone.During.Until, last.Number) } : zone.During;

    private static WaitTimeInAreaInteractionBehavior Door(SceneObject spot, InteractableArea area, string scene, string from)
    {
        spot.Add(new Thoroughfare()); // whoever went to his horse there would be gone
        var passing = spot.Add(new WaitTimeInAreaInteractionBehavior { Time = Hesitation, InteractableArea = area });
        spot.Add(new PlayerInteractablePlace
        {
            InteractionChain = new(
                passing,
                spot.Add(new LoadLevelInteractionBehavior { LoadScene = scene, SpawnPointId = Arrivals.From(from) }),
                spot.Add(new DelayInteractionBehavior { Delay = UntilGone })),
        });
        return passing;
    }

    private static void Zone(SceneObject spot, Mark mark, Scenery scenery)
    {
        var area = Area.Add(spot, default, InteractionEntityType.Player, id: mark.Place.Name, size: 2 * Beside);
        foreach (var thing in scenery.FoundAt(mark)) // whoever stands anywhere beside it has come to it
            area.Object.Add(Area.Ground(Shape.Cylinder(Beside, 2, thing.Position - mark.Position + Vector3.UnitY)));
        if (scenery.FlightGoalOver(mark) is { } middle)
        {
            var goal = spot.AddChild("FlightGoal", middle - mark.Position);
            spot.Add(new FlightGoal { Middle = () => goal });
        }
        spot.Add(new DiscoveryZone { UniqueID = mark.Place.Name, InteractableArea = area });
    }
}
