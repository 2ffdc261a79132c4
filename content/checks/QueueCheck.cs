using Content.Scenes;

namespace Content.Checks;

/// <summary>Guests who queue stand beside a bench, and not in it.</summary>
internal static class QueueCheck
{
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
    }
}
