namespace Content.Checks;

/// <summary>Who waits stands beside a gate, a bridge or stairs and not in them: everybody rides through there all the time.</summary>
internal static class OpenGateways
{
    private const float LeastShare = 0.67f; // of the width
    private const float Apron = 1.4f, Stride = 0.25f, Step = 0.1f; // metres: before and behind the gate, and between two tries along and across it
    private const float Shoulder = 1; // metres beyond its reach, where its posts stand
    private const float ToHorse = 0.8f, ToPerson = 0.65f; // metres from the spine of whoever rides past

    public static void Look(World world, IEnumerable<(Vector2 Tail, Vector2 Nose)> horses, IEnumerable<Vector2> people, Faults faults)
    {
        (Vector2 Tail, Vector2 Nose, float Room)[] waiting =
            [.. horses.Select(static one => (one.Tail, one.Nose, ToHorse)), .. people.Select(static one => (one, one, ToPerson))];
        foreach (var gate in world.All<Gateway>())
        {
            var end = Apron + gate.Length / 2;
            for (var along = -end; along <= end; along += Stride)
            {
                var (whole, left) = Measure(gate, along);
                var width = MathF.Min(whole, 2 * gate.Reach); // before it there may be more room, which nobody needs
                if (left >= width * LeastShare) continue;
                faults.Add(gate.Object.Path, FormattableString.Invariant($"who waits there leaves {left:0.0} of {width:0.0} metres to ride through"));
                break;
            }
        }

        (float Whole, float Left) Measure(Gateway gate, float along)
        {
            float whole = 0, left = 0, free = 0, clear = 0;
            for (var across = -gate.Reach - Shoulder; across <= gate.Reach + Shoulder; across += Step)
            {
                var spot = gate.Object.ToWorld(new(across, 0, along));
                free = world.Space.Ways.IsFree(spot) ? free + Step : 0;
                clear = free > 0 && !IsTaken(Flattening.Flat(spot)) ? clear + Step : 0;
                (whole, left) = (MathF.Max(whole, free), MathF.Max(left, clear));
            }
            return (whole, left);
        }

        bool IsTaken(Vector2 spot) => Array.Exists(waiting, one => Segments.Distance(one.Tail, one.Nose, spot) < one.Room);
    }
}
