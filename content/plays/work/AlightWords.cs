using System.Collections;
using Content.Guests;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "gets-off TIMES": gets off at that many places, on marks and around them, and stays there. His horse waits where she is, or makes room by a
/// few steps, and he goes on seeing her. "gets-off TIMES in-queues" does so with her head where somebody is to wait, and she leaves that to him.
/// </summary>
internal static class AlightWords
{
    private const float Around = 6, AFewSteps = 7.5f; // metres: the latter where there is no room any nearer
    private const float Settling = 1, GettingOff = 6, Staying = 10, Glimpse = 1; // seconds
    private const float Crowded = 0.1f; // of all times: there she has no room in the picture
    private const float NoseOn = 1.25f, Shoulders = 0.6f; // metres from her middle, and from her spine to who would stand in her

    public static void Teach(PlayWords words) => words.Line("gets-off", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        var isInQueues = line.Has(1, "in-queues");
        line.EndsAfter(isInQueues ? 2 : 1);
        return stage => GetOff(stage, line, times, isInQueues);
    });

    private static IEnumerable GetOff(IPlayStage stage, PlayLine line, int times, bool isInQueues)
    {
        var world = stage.World;
        var chance = new Random(world.Chance.Next());
        var hand = new Hand(stage);
        var (missed, inQueue, way) = (0, 0, 0f);
        for (var time = 0; time < times; time++)
        {
            foreach (var frame in new Calm(stage, line.Wrong).Reach()) yield return frame;
            foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
            var yaw = chance.Next(360);
            HoofWords.Put(world, isInQueues ? FindQueue(world, chance, line, yaw) : FindSpot(world, chance, line), yaw);
            foreach (var frame in hand.Wait(Settling)) yield return frame;
            var horse = world.Find<RidingHorseActor>()!;
            horse.RidingMoveController.Dismount();
            for (var end = world.Clock.Time + GettingOff; horse.RidingMoveController.IsMounted && world.Clock.Time < end;) yield return null;
            var from = horse.Object.Position;
            var (farthest, unseen) = (0f, 0f);
            for (var end = world.Clock.Time + Staying; world.Clock.Time < end && !horse.RidingMoveController.IsMounted;)
            {
                yield return null;
                farthest = MathF.Max(farthest, Vector3.Distance(from, horse.Object.Position));
                var camera = world.Find<CameraController>()!;
                if (!camera.IsLeaning && !camera.IsAway && !camera.WillShow(horse.Object.Position)) unseen += world.Clock.Delta;
            }
            way += farthest;
            if (horse.IsStanding && world.Find<ActorSlot>(place => IsIn(horse, place)) is { } taken)
            {
                inQueue++;
                stage.Print($"left at {from.X:0.0} {from.Z:0.0} she stands in {taken.Object.Path}");
            }
            if (farthest <= AFewSteps && unseen <= Glimpse) continue;
            missed++;
            stage.Print($"left at {from.X:0.0} {from.Z:0.0} she goes {farthest:0.0} m away, and is out of the picture for {unseen:0.0} s");
        }
        stage.Print($"left {times} times she goes {way / times:0.0} m away");
        if (inQueue > 0) throw line.Wrong("the horse beside queues", $"{inQueue} times in one");
        if (!isInQueues && missed > times * Crowded) throw line.Wrong($"the horse near him in the picture {times} times", $"{missed} times not");
    }

    private static Vector3 FindSpot(World world, Random chance, PlayLine line)
    {
        var mark = CallWords.FindSpot(world, chance, line);
        var aside = new Vector3(chance.NextSingle() - 0.5f, 0, chance.NextSingle() - 0.5f) * 2 * Around;
        var spot = world.Space.Ways.NearestFree(mark + aside);
        return world.Space.Ways.IsReachable(mark, spot) ? spot : mark;
    }

    private static Vector3 FindQueue(World world, Random chance, PlayLine line, float yaw)
    {
        var rider = world.Find<Player>()!.Transform.Position;
        var spots = world.All<ActorSlot>().FindAll(static place => place.IsWorking && GuestQueue.Has(place))
            .ConvertAll(place => place.Object.Position - Angles.Along(yaw, NoseOn))
            .FindAll(spot => world.Space.Ways.IsFree(spot) && world.Space.Ways.IsReachable(rider, spot));
        return spots.Count > 0 ? spots[chance.Next(spots.Count)] : throw line.Wrong("a queue that one can get to", "none in this scene");
    }

    private static bool IsIn(RidingHorseActor horse, ActorSlot place) =>
        place.IsWorking && Outline.Of(horse.Object.Get<Bulk>()).HeadsApart(new(place.Object, 0, 0)) < Shoulders;
}
