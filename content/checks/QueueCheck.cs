using Content.Scenes;

namespace Content.Checks;

/// <summary>Guests who queue stand beside a bench, and not in it, and their horses have room for their heads.</summary>
internal static class QueueCheck
{
    private const float Rump = 0.75f, Muzzle = 1.1f, Abreast = 0.76f; // metres behind and before the middle of a horse, and between two
    private const float Knee = 0.5f, Shin = 0.15f; // metres above the ground, and about their middle

    /// <summary>In a scene where everything is built. What is cleared away before then does not count.</summary>
    public static void Look(World world, Faults faults)
    {
        world.Find<SceneryStage>()?.Show(static _ => true, isPopping: false);
        world.StepFrames(1);
        List<Collider> around = [];
        foreach (var slot in world.All<ActorSlot>())
        {
            var spot = slot.Object.Position;
            world.Space.InSphere(spot + Vector3.UnitY * Knee, Shin, around, Layers.Solid);
            if (around.Find(static one => one.Object.FindAbove<BreakableItem>() == null) is { } thing)
                faults.Add(slot.Object.Path, $"who queues at {spot.X:0.0} {spot.Z:0.0} stands in the {thing.Object.Name}");
        }
        LookAtHorses(world, faults);
    }

    /// <summary>Where they leave, nobody stays.</summary>
    private static void LookAtHorses(World world, Faults faults)
    {
        Dictionary<IActorSlot, (Vector2 Tail, Vector2 Nose)> horses = [];
        foreach (var road in world.All<SplineRoad>())
            foreach (var to in road.Destinations)
                if (to.Place is not DespawnActorInteractablePlace)
                    foreach (var slot in to.Place.ActorHolder.Slots) horses[slot] = Stand(slot.Transform.Position, to.Spline);
        foreach (var (spot, one) in horses)
            foreach (var (ahead, other) in horses)
            {
                if (spot == ahead) break; // each two of them once
                if (Segments.Gap(one.Tail, one.Nose, other.Tail, other.Nose).Length() < Abreast)
                    faults.Add(spot.Transform.Path, $"a horse there has its head or its tail in one at {ahead.Transform.Path}");
            }
    }

    private static (Vector2 Tail, Vector2 Nose) Stand(Vector3 spot, Spline road)
    {
        var ahead = road.DirectionAt(road.Nearest(spot) * road.Length);
        return (Flattening.Flat(spot - ahead * Rump), Flattening.Flat(spot + ahead * Muzzle));
    }
}
