using System.Collections;

namespace Content.Plays;

/// <summary>
/// "practises TIMES LEAST": comes up to a practice fence in short presses of one key, as who does not know yet that she can leap. She leaps over it that
/// often at least, before he has stood there for long.
/// </summary>
internal sealed class PracticeWords(IPlayStage stage, PlayLine line)
{
    private const float Nearest = 1.6f, Furthest = 5, Aside = 1; // metres from the middle of the fence
    private const float Slant = 30; // degrees by which she looks past it at first
    private const float ShortPress = 0.3f, LongPress = 0.5f, ShortPause = 0.3f, LongPause = 1; // seconds
    private const int Presses = 4; // two lead up to it from the furthest

    private readonly Random _chance = new(stage.World.Chance.Next());

    private World World => stage.World;
    private RidingMoveController Horse => World.Find<RidingHorseActor>()!.RidingMoveController;

    public static void Teach(PlayWords words) => words.Line("practises", line =>
    {
        var (times, least) = ((int)line.Amount(0, "how many rides"), (int)line.Amount(1, "leaps at least"));
        line.EndsAfter(2);
        return stage => new PracticeWords(stage, line).Ride(times, least);
    });

    private IEnumerable Ride(int times, int least)
    {
        var (home, leaps) = (Horse.Object.Position, 0);
        var fences = World.All<JumpObstacle>();
        for (var time = 0; time < times; time++)
        {
            var (fence, side) = (fences[time % fences.Count].Object, time % 2 * 2 - 1);
            var way = fence.Forward * side;
            var start = fence.ToWorld(new(Between(-Aside, Aside), 0, -side * Between(Nearest, Furthest)));
            var yaw = Angles.YawOf(way) + Between(-Slant, Slant);
            foreach (var frame in RideWords.MountAt(stage, line, start, yaw)) yield return frame;
            using var unasked = new LeftAlone(World);
            for (var press = 0; press < Presses && Horse.IsEnabled; press++)
            {
                foreach (var frame in HoofWords.Hold(World, way, Between(ShortPress, LongPress), () => Horse.IsEnabled)) yield return frame;
                HoofWords.Press(World, default);
                for (var end = World.Clock.Time + Between(ShortPause, LongPause); World.Clock.Time < end && Horse.IsEnabled;) yield return null;
            }
            if (!Horse.IsEnabled) leaps++;
            else stage.Print($"stays before {fence.Name}, ridden {Angles.YawOf(way):0} from {start.X:0.0} {start.Z:0.0}, where she looked {yaw:0}");
            while (!Horse.IsEnabled) yield return null; // she would still land elsewhere
            HoofWords.Put(World, home, 0);
            yield return null;
        }
        stage.Print($"{times} times at practice fences, {leaps} leaps");
        if (leaps < least) throw line.Wrong($"{least} leaps at least", $"{leaps}");
    }

    private float Between(float least, float most) => float.Lerp(least, most, _chance.NextSingle());
}
