using System.Collections;

namespace Content.Plays;

/// <summary>
/// "held TIMES SECONDS": rides from anywhere with any key held. Whatever stops her for so long gets an answer: she shakes her head. And wherever that is,
/// several other keys lead out again. She also goes where the key points: she is never taken back from there, nor led aside for nothing.
/// "held TIMES SECONDS X Z METRES" begins no further than that from there.
/// </summary>
internal sealed class HeldWords(IPlayStage stage, PlayLine line)
{
    private const float Key = 45; // degrees
    private const float Riding = 4, LeadingOut = 1.2f, Stopped = 0.4f; // seconds
    private const float Headway = 0.4f, Away = 1; // metres
    private const float Elbow = 0.3f; // metres from somebody's flank, round whom she goes
    private const float Turning = 1, AFewSteps = 1.5f; // metres that she may lose where she turns her nose to a wall, and that nobody minds
    private const float Seldom = 0.02f; // of all rides: a nose catches, and she steps out of what grows there
    private const int LeastWaysOut = 3;

    private readonly AnyStart _starts = new(stage.World, line, new(stage.World.Chance.Next()), 2);

    private World World => stage.World;
    private RidingMoveController Horse => World.Find<RidingHorseActor>()!.RidingMoveController;
    private Vector3 Here => Horse.Object.Position;
    private bool IsAmongOthers => Horse.Object.Find<Bulk>()!.IsInOther(-Elbow, stands: false);
    private bool ShakesHead => Horse.Object.Find<RidingHorseAnimatorController>()!.Animator.State == Cues.Refuse.Name;

    public static void Teach(PlayWords words) => words.Line("held", line =>
    {
        var times = (int)line.Amount(0, "how many rides");
        var most = line.Amount(1, "seconds without an answer");
        AnyStart.Check(line, 2);
        return stage => new HeldWords(stage, line).Ride(times, most);
    });

    private IEnumerable Ride(int times, float most)
    {
        var (silent, shut, led, home) = (0, 0, 0, Here);
        for (var time = 0; time < times; time++)
        {
            var (start, key) = _starts.Choose(home);
            foreach (var frame in RideWords.MountAt(stage, line, start, key)) yield return frame;
            using var unasked = new LeftAlone(World);
            var (last, since, isTold) = (start, World.Clock.Time, false);
            var (longest, at) = (0.0, start);
            var bearings = new Bearings(start, Angles.Along(key), Angles.Along(key - key % (2 * Key)), Angles.Along(key + key % (2 * Key)));
            for (var end = World.Clock.Time + Riding; World.Clock.Time < end;)
            {
                Push(key);
                yield return null;
                bearings.Note(Here, IsAmongOthers);
                if (Vector3.Distance(Here, last) > Headway || !Horse.IsEnabled) (last, since, isTold) = (Here, World.Clock.Time, false);
                isTold |= ShakesHead;
                if (!isTold && World.Clock.Time - since > longest) (longest, at) = (World.Clock.Time - since, Here);
            }
            if (longest > most) silent++;
            if (longest > most) Report($"held for {longest:0.0} s in silence", at);
            if (bearings.Lost > Turning || bearings.Strayed > AFewSteps) led++;
            if (bearings.Lost > Turning) Report($"taken back {bearings.Lost:0.0} m", Here);
            if (bearings.Strayed > AFewSteps) Report($"led aside {bearings.Strayed:0.0} m for nothing", Here);
            var (spot, yaw, waysOut) = (Here, Horse.Object.Yaw, 0);
            for (var other = 0f; other < 360 && World.Clock.Time - since > Stopped && waysOut < LeastWaysOut; other += Key)
            {
                HoofWords.Put(World, spot, yaw);
                for (var end = World.Clock.Time + LeadingOut; World.Clock.Time < end || !Horse.IsEnabled;)
                {
                    Push(other);
                    yield return null;
                }
                if (Vector3.Distance(Here, spot) > Away) waysOut++;
                else if (other >= 360 - Key)
                {
                    shut++;
                    Report("shut in", spot);
                }
            }
            HoofWords.Press(World, default);
            while (!Horse.IsEnabled) yield return null; // she would still land elsewhere
            HoofWords.Put(World, home, yaw);
            yield return null;

            void Report(string what, Vector3 where) => stage.Print($"{what} at {where.X:0.0} {where.Z:0.0}, ridden {key:0} from {start.X:0.0} {start.Z:0.0}");
        }
        stage.Print($"{times} rides, {silent} times held in silence, {shut} times shut in, {led} times led elsewhere");
        if (led > times * Seldom) throw line.Wrong("a horse that goes where the key points", $"one led elsewhere {led} times");
        if (silent + shut > 0) throw line.Wrong($"an answer to whatever stops her for {most} s, and ways out", $"none {silent} and {shut} times");
    }

    private void Push(float yaw) => HoofWords.Steer(World, Angles.Along(yaw));
}
