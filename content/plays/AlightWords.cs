using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "gets-off TIMES": gets off at that many places, on marks and around them, and stays there. His horse waits where she is, or makes room by a
/// few steps, and he goes on seeing her.
/// </summary>
internal static class AlightWords
{
    private const float Around = 6, AFewSteps = 7.5f; // metres: the latter where there is no room any nearer
    private const float Settling = 1, GettingOff = 6, Staying = 10, Glimpse = 1; // seconds
    private const float Crowded = 0.1f; // of all times: there she has no room in the picture

    public static void Teach(PlayWords words) => words.Line("gets-off", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        line.EndsAfter(1);
        return stage => GetOff(stage, line, times);
    });

    private static IEnumerable GetOff(IPlayStage stage, PlayLine line, int times)
    {
        var world = stage.World;
        var chance = new Random(world.Chance.Next());
        var hand = new Hand(stage);
        var (missed, way) = (0, 0f);
        for (var time = 0; time < times; time++)
        {
            foreach (var frame in new Calm(stage, line.Wrong).Reach()) yield return frame;
            foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
            HoofWords.Put(world, FindSpot(world, chance, line), chance.Next(360));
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
            if (farthest <= AFewSteps && unseen <= Glimpse) continue;
            missed++;
            stage.Print($"left at {from.X:0.0} {from.Z:0.0} she goes {farthest:0.0} m away, and is out of the picture for {unseen:0.0} s");
        }
        stage.Print($"left {times} times she goes {way / times:0.0} m away");
        if (missed > times * Crowded) throw line.Wrong($"the horse near him in the picture {times} times", $"{missed} times not");
    }

    private static Vector3 FindSpot(World world, Random chance, PlayLine line)
    {
        var mark = CallWords.FindSpot(world, chance, line);
        var aside = new Vector3(chance.NextSingle() - 0.5f, 0, chance.NextSingle() - 0.5f) * 2 * Around;
        var spot = world.Space.Ways.NearestFree(mark + aside);
        return world.Space.Ways.IsReachable(mark, spot) ? spot : mark;
    }
}
