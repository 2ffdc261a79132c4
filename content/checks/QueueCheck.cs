using Content.Art.Pieces;
using Content.Guests;
using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>Guests who queue, and helpers who work or rest, stand neither in each other nor in a thing or in flowers.</summary>
internal static class QueueCheck
{
    private const float Knee = 0.5f, Shin = 0.15f; // metres above the ground, and about their middle
    private const float Width = 0.65f; // metres: of somebody with his arms

    private static readonly Vector3 Back = new(0, 0, -0.75f); // half a horse and half a person

    /// <summary>In a scene where everything is built. What is cleared away before then does not count.</summary>
    public static void Look(World world, Faults faults)
    {
        world.Find<SceneryStage>()?.Show(static _ => true, isPopping: false);
        world.StepFrames(1);
        var slots = world.All<ActorSlot>();
        foreach (var slot in slots)
            if (FindThing(world, slot.Object.Position) is { } thing && (GuestQueue.Has(slot) || !PieceArt.Baths.Contains(thing)))
                faults.Add(slot.Object.Path, $"who queues {At(slot.Object)} stands in the {thing}");

        SceneObject[] people =
        [
            .. slots.Where(GuestQueue.Has).Select(static slot => slot.Object),
            .. world.All<AssistantSpawner>().Select(static helper => helper.Object),
            .. world.All<WorkSpot>().Select(static spot => spot.Post.Object).Distinct(),
        ];
        var beds = world.All<Plot>().FindAll(static plot => plot.IsBed);
        foreach (var (index, one) in people.Index())
        {
            if (beds.Find(bed => bed.IsNear(one.Position, berth: 0)) is { } bed) faults.Add(one.Path, $"who stands {At(one)} stands in the {bed.Object.Name}");
            foreach (var other in people.AsSpan(index + 1))
                if (Vector3.Distance(one.Position, other.Position) < Width) faults.Add(one.Path, $"who stands {At(one)} stands in whoever is at {other.Path}");
        }
        foreach (var spot in world.All<WorkSpot>())
            if (IsBehindCounter(spot) && world.Space.Ways.IsFree(spot.Post.Object.Position) && !world.Space.Ways.IsFree(spot.Post.Object.ToWorld(Back)))
                faults.Add(spot.Object.Path, $"who serves {At(spot.Post.Object)} finds no room to step aside for the rider's horse");
        var horses = HorseQueueCheck.Look(world, faults);
        OpenGateways.Look(world, horses, slots.Where(GuestQueue.Has).Select(static slot => Flattening.Flat(slot.Object.Position)), faults);
    }

    private static string? FindThing(World world, Vector3 spot)
    {
        List<Collider> around = [];
        world.Space.InSphere(spot + Vector3.UnitY * Knee, Shin, around, Layers.Solid);
        return around.Find(static one => one.Object.FindAbove<BreakableItem>() == null)?.Object.Name;
    }

    private static bool IsBehindCounter(WorkSpot spot) => PlaceRow.All.Any(row => row.Name == spot.Object.Name && QueueSpots.Length(row.Kind) > 0);

    private static string At(SceneObject one) => FormattableString.Invariant($"at {one.Position.X:0.0} {one.Position.Z:0.0}");
}
