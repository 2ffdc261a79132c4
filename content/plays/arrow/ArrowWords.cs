using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "arrows TIMES": looks from that many spots around the mission's goal, and wants the arrow to point at the goal wherever that is seen, and
/// otherwise to stand at the edge of the picture and point the way there.
/// </summary>
internal static class ArrowWords
{
    private const float Nearest = 2, Farthest = 30; // metres from the goal
    private const float Settling = 1.2f, Appearing = 0.3f; // seconds

    public static void Teach(PlayWords words) => words.Line("arrows", line =>
    {
        var times = (int)line.Amount(0, "how many looks");
        line.EndsAfter(1);
        return stage => Look(stage, line, times);
    });

    private static IEnumerable Look(IPlayStage stage, PlayLine line, int times)
    {
        var world = stage.World;
        var chance = new Random(world.Chance.Next());
        var hand = new Hand(stage);
        var wrong = 0;
        for (var look = 0; look < times; look++)
        {
            if (FindGoal(stage) is { } goal)
            {
                var apart = Vector3.UnitZ * float.Lerp(Nearest, Farthest, chance.NextSingle());
                RiderWords.Put(stage, world.Space.Ways.NearestFree(goal.Position + Vector3.Transform(apart, Angles.Turn(0, 360f * look / times, 0))));
            }
            foreach (var frame in hand.Wait(Settling)) yield return frame;
            if (FindFault(stage) == null) continue;
            foreach (var frame in hand.Wait(Appearing)) yield return frame; // between two blows of the axe it comes and goes
            if (FindGoal(stage) is not { } now || FindFault(stage) is not { } fault) continue;
            wrong++;
            stage.Print($"From {Tell(world.Find<Player>()!.Transform)} to {now.Path} at {Tell(now)}: {fault}.");
        }
        if (wrong > 0) throw line.Wrong($"an arrow that points at its goal from {times} spots", $"{wrong} times not");
    }

    private static string? FindFault(IPlayStage stage) => FindGoal(stage) is { } goal ? new ArrowSight(stage.World, goal).FindFault() : null;

    /// <summary>Nothing while the rider is at it.</summary>
    private static SceneObject? FindGoal(IPlayStage stage) =>
        StoryWords.Story(stage)?.CurrentTask?.Target is { IsCompleted: false } target ? target.GetWaypoint() : null;

    private static string Tell(SceneObject one) => $"{one.Position.X:0.0} {one.Position.Z:0.0}";
}
