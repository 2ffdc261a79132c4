namespace Content.Checks;

/// <summary>Guests' horses that queue have room for their heads.</summary>
internal static class HorseQueueCheck
{
    private const float Rump = 0.75f, Muzzle = 1.1f, Abreast = 0.76f; // metres behind and before the middle of a horse, and between two
    private const float Across = 1.3f; // metres to one that stands across the way of the other: its rider's legs hang there

    /// <summary>Where they leave, nobody stays.</summary>
    public static IEnumerable<(Vector2 Tail, Vector2 Nose)> Look(World world, Faults faults)
    {
        Dictionary<IActorSlot, (Vector2 Tail, Vector2 Nose)> horses = [];
        foreach (var road in world.All<SplineRoad>())
            foreach (var to in road.Destinations)
                if (to.Place is not DespawnActorInteractablePlace)
                    foreach (var slot in to.Place.ActorHolder.Slots) horses[slot] = Outline(slot.Transform.Position, to.Spline);
        foreach (var (spot, one) in horses)
            foreach (var (ahead, other) in horses)
            {
                if (spot == ahead) break; // each two of them once
                if (Segments.Gap(one.Tail, one.Nose, other.Tail, other.Nose).Length() < (IsAcross(one, other) ? Across : Abreast))
                    faults.Add(spot.Transform.Path, $"a horse there has its head or its tail in one at {ahead.Transform.Path}");
            }
        return horses.Values;
    }

    private static bool IsAcross((Vector2 Tail, Vector2 Nose) one, (Vector2 Tail, Vector2 Nose) other)
    {
        const float SameWay = 0.8f; // the cosine between two ways
        return MathF.Abs(Vector2.Dot(Vector2.Normalize(one.Nose - one.Tail), Vector2.Normalize(other.Nose - other.Tail))) < SameWay;
    }

    /// <summary>From end to end of a horse that looks that way.</summary>
    public static (Vector2 Tail, Vector2 Nose) Outline(Vector3 spot, Vector3 ahead) =>
        (Flattening.Flat(spot - ahead * Rump), Flattening.Flat(spot + ahead * Muzzle));

    private static (Vector2 Tail, Vector2 Nose) Outline(Vector3 spot, Spline road) => Outline(spot, road.DirectionAt(road.Nearest(spot) * road.Length));
}
