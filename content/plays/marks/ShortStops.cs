using System.Collections;

namespace Content.Plays;

/// <summary>
/// "stops-short SECONDS": rides from eight sides at what the arrow shows, straight or a little aside, and lets the reins go before it or behind it. So long
/// after he has let go he is there at the latest, whose horse has come to rest within a length or two of it.
/// </summary>
internal sealed class ShortStops(IPlayStage stage, PlayLine line)
{
    private const int Sides = 8;
    private const float RunUp = 9, Going = 4, Watched = 7, Breath = 2.3f; // metres and seconds: the last until he has set out from there
    private const float Furthest = 4; // metres at which he has plainly stopped for it
    private const float Seldom = 0.15f; // of all times: others are in his way

    private static readonly float[] Asides = [0, 1.3f, -2.3f], Early = [6, 4.5f, 3, -1, -2.5f]; // metres

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;
    private Vector3 Here => Rider.Intent.Here;

    public static void Teach(PlayWords words) => words.Line("stops-short", line =>
    {
        var seconds = line.Amount(0, "after how many seconds he is there");
        line.EndsAfter(1);
        return stage => new ShortStops(stage, line).Try(seconds);
    });

    private IEnumerable Try(float latest)
    {
        var (times, faults, sum) = (0, 0, 0f);
        foreach (var frame in new Calm(stage, line.Wrong).Reach()) yield return frame;
        foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
        var goal = Rider.Intent.Spot ?? throw line.Wrong("an arrow that shows a mark", "none");
        for (var side = 0; side < Sides; side++)
            foreach (var aside in Asides)
                foreach (var early in Early)
                {
                    var way = Angles.Along(World.Views.Yaw + side * Angles.PerTurn / Sides);
                    var aim = goal.Position + Vector3.Cross(way, Vector3.UnitY) * aside;
                    var (start, ways) = (aim - way * RunUp, World.Space.Ways);
                    if (!ways.IsFree(start) || !ways.IsStraight(start, aim)) continue;
                    HoofWords.Put(World, start, Angles.YawOf(way));
                    if (Rider.Intent.Spot != goal) throw line.Wrong("an arrow that stays", "another");
                    for (var end = World.Clock.Time + Breath; World.Clock.Time < end;) yield return null;
                    for (var end = World.Clock.Time + Going; World.Clock.Time < end && Vector3.Dot(aim - Here, way) > early;)
                    {
                        HoofWords.Steer(World, way);
                        yield return null;
                    }
                    World.Input.Feed(new(InputKind.Stick, default(Vector2)));
                    var (began, gap, seconds) = (World.Clock.Time, float.NaN, Watched);
                    while (World.Clock.Time - began is var since && since < Watched && seconds == Watched)
                    {
                        yield return null;
                        if (float.IsNaN(gap) && !Rider.IsMoving) gap = Vector3.Distance(Here, goal.Position);
                        if (IsServed(goal)) seconds = (float)since;
                    }
                    if (!(gap < Furthest)) continue; // or she has come to rest on it in one movement
                    times++;
                    sum += seconds;
                    if (seconds < latest) continue;
                    faults++;
                    stage.Print($"there after {seconds:0.0} s, from {start.X:0.0} {start.Z:0.0}, let go {early:0.0} m early and stopped {gap:0.0} m off");
                }
        stage.Print($"{times} times, {sum / times:0.00} s each, {faults} too late");
        if (faults > times * Seldom) throw line.Wrong("the horse on what the arrow shows", $"her elsewhere {faults} of {times} times");
    }

    private bool IsServed(SceneObject goal) => Vector3.Distance(Here, goal.Position) < NearMark.OnPaint
        || goal.FindAbove<InteractableArea>()?.Holds(InteractionEntityType.Player) == true;
}
