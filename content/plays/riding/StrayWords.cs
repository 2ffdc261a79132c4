using System.Collections;
using Content.Art.Pieces;

namespace Content.Plays;

/// <summary>
/// "strays TIMES": rides at low fences, hedges, bushes and the edges of terraces with one key held, from odd sides. Where there is ground behind
/// them that one gets to anyway, she leaps or finds a way past. Behind a low fence there always is: those before any other ground are tall.
/// </summary>
internal sealed class StrayWords(IPlayStage stage, PlayLine line)
{
    private const float RunUp = 5, Key = 45; // metres, and degrees between the ways of the keys
    private const float Riding = 3.2f, HeldFor = 1.5f; // seconds
    private const float Headway = 0.25f, Nose = 1.8f, Knee = 0.5f; // metres
    private const float Cramped = 0.04f; // of all rides: there she finds no room to land

    private readonly Random _chance = new(stage.World.Chance.Next());
    private readonly List<Obstacle> _hurdles = HedgeAhead.All(stage.World, line);

    private World World => stage.World;
    private Ways Ways => World.Space.Ways;
    private SceneObject Horse => World.Find<RidingHorseActor>()!.Object;

    private bool IsInSaddle => World.Find<RidingHorseActor>()!.RidingMoveController.IsMounted
        && World.Container.Get<IUIChainService>().IsRunningInBackground && !World.Container.Get<SteeringHolds>().IsHeld;

    public static void Teach(PlayWords words) => words.Line("strays", line =>
    {
        var times = (int)line.Amount(0, "how many rides");
        line.EndsAfter(1);
        return stage => new StrayWords(stage, line).Stray(times);
    });

    private IEnumerable Stray(int times)
    {
        var held = 0;
        var home = Horse.Position;
        for (var ride = 0; ride < times;)
        {
            if (!IsInSaddle)
            {
                foreach (var frame in new Calm(stage, line.Wrong).Reach()) yield return frame;
                foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
            }
            var yaw = _chance.Next(8) * Key;
            var way = Angles.Along(yaw);
            var start = _hurdles[_chance.Next(_hurdles.Count)].Object.Position - way * RunUp;
            if (!Ways.IsFree(start) || !Ways.IsReachable(home, start) || IsByDoor(start) || IsByDoor(start + way * 2 * RunUp)) continue;
            ride++;
            HoofWords.Put(World, start, yaw);
            var (last, since) = (start, World.Clock.Time);
            for (var end = since + Riding; World.Clock.Time < end && World.Clock.Time - since < HeldFor && IsInSaddle;)
            {
                HoofWords.Steer(World, way);
                yield return null;
                if (Vector3.Distance(Horse.Position, last) > Headway) (last, since) = (Horse.Position, World.Clock.Time);
            }
            HoofWords.Press(World, default);
            yield return null;
            if (World.Clock.Time - since < HeldFor || !IsInSaddle || !IsBeforeHurdle(way)) continue;
            held++;
            stage.Print($"held up at {Horse.Position.X:0.0} {Horse.Position.Z:0.0}, ridden {yaw:0} from {start.X:0.0} {start.Z:0.0}");
        }
        if (held > times * Cramped) throw line.Wrong($"a horse that gets on in {times} rides", $"{held} times not");
    }

    private bool IsByDoor(Vector3 spot) => World.Find<Thoroughfare>(door => door.IsNear(spot)) != null;

    /// <summary>With ground behind it that one gets to on foot.</summary>
    private bool IsBeforeHurdle(Vector3 way)
    {
        const float Nearest = 3.5f, Furthest = 6, Terrace = 1.3f; // metres
        if (!World.Space.Ray(Horse.Position + Vector3.UnitY * Knee, way, Nose, out var hit, Layers.Solid)) return false;
        if ((hit.Collider!.Layer & InteractionLayers.Hurdles) == 0) return false;
        var isFence = PieceArt.Fences.ContainsKey(hit.Collider.Object.Name);
        for (var distance = Nearest; distance <= Furthest; distance += Headway)
        {
            var beyond = Horse.Position + way * distance;
            var isNear = MathF.Abs(World.Space.HeightAt(beyond) - Horse.Position.Y) < Terrace;
            if (isNear && Ways.IsFree(beyond) && (isFence || Ways.IsReachable(Horse.Position, beyond))) return true;
        }
        return false;
    }
}
