using System.Collections;
using System.Globalization;

namespace Content.Plays;

/// <summary>
/// "gate X Z YAW WIDTH LENGTH": rides at a gate, bridge or gap with one key held: from both sides, with each key that leads through, aimed at
/// its middle, at its sides and somewhat beside it. "gates-missed" is then how often he has not come through, at all of them.
/// </summary>
internal sealed class GateWords
{
    private const float Key = 45, Aims = 50; // degrees between the ways of the keys, and between one and the way through
    private const float Beside = 1.7f, RunUp = 5, Clear = 2.5f, Beyond = 1.2f; // metres
    private const float Riding = 3.5f, Halting = 0.8f; // seconds

    private readonly IPlayStage _stage;
    private readonly Vector3 _middle;
    private readonly float _yaw, _width, _length;

    private GateWords(IPlayStage stage, PlayLine line)
    {
        _stage = stage;
        _middle = new(line.Amount(0, "metres to the right"), 0, line.Amount(1, "metres ahead"));
        _yaw = line.Amount(2, "degrees to the right of north that it leads");
        _width = line.Amount(3, "metres between its posts");
        _length = line.Amount(4, "metres from end to end");
    }

    private World World => _stage.World;
    private Ways Ways => World.Space.Ways;
    private SceneObject Horse => World.Find<RidingHorseActor>()!.Object;

    public static void Teach(PlayWords words)
    {
        var (missed, tried) = (0, 0);
        words.Line("gate", line =>
        {
            line.EndsAfter(5);
            return stage => new GateWords(stage, line).Try(line, isThrough =>
            {
                tried++;
                if (!isThrough) missed++;
            });
        });
        words.CostlyValue("gates-tried", _ => tried.ToString(CultureInfo.InvariantCulture));
        words.CostlyValue("gates-missed", _ => missed.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>A bridge may lead to another scene, and he is put on both ends of it.</summary>
    private IEnumerable Try(PlayLine line, Action<bool> count)
    {
        var doors = World.All<LoadLevelInteractionBehavior>().FindAll(static door => door.ActivityState == ActivityState.Active);
        foreach (var door in doors) door.SetActivityState(ActivityState.Inactive);
        foreach (var yaw in (float[])[_yaw, _yaw + 180])
            for (var key = 0f; key < 360; key += Key)
            {
                if (MathF.Abs(Angles.Between(yaw, key)) > Aims) continue;
                foreach (var miss in (float[])[-_width / 2 - Beside, -_width / 2, 0, _width / 2, _width / 2 + Beside])
                {
                    var through = Along(yaw);
                    var mouth = _middle - through * _length / 2;
                    var start = mouth + Along(yaw + 90) * miss - Along(key) * RunUp;
                    if (!Ways.IsFree(start) || !Ways.IsStraight(start, start + Along(key) * Clear) || !Ways.IsReachable(start, _middle)) continue;
                    foreach (var frame in new Calm(_stage, line.Wrong).Reach()) yield return frame;
                    foreach (var frame in RideWords.Mount(_stage, line)) yield return frame;
                    for (var rest = World.Clock.Time + Halting; World.Clock.Time < rest;) yield return null;
                    HoofWords.Put(World, start, key);
                    var isThrough = false;
                    for (var end = World.Clock.Time + Riding; World.Clock.Time < end && !isThrough;)
                    {
                        World.Input.Feed(new(InputKind.Stick, Flattening.Flat(Vector3.Transform(Along(key), Angles.Turn(0, -World.Views.Yaw, 0)))));
                        yield return null;
                        isThrough = Vector3.Dot(Horse.Position - mouth, through) > Beyond;
                    }
                    World.Input.Feed(new(InputKind.Stick, default));
                    yield return null;
                    if (!World.Container.Get<IUIChainService>().IsRunningInBackground) continue; // he was put on a mark that has opened a screen
                    count(isThrough);
                    if (isThrough) continue;
                    _stage.Print(string.Create(CultureInfo.InvariantCulture,
                        $"missed the one at {Tell(_middle)}, ridden {key:0} from {Tell(start)}, {miss:0.0} beside it, and came to {Tell(Horse.Position)}"));
                }
            }
        foreach (var door in doors) door.SetActivityState(ActivityState.Active);
    }

    private static string Tell(Vector3 spot) => string.Create(CultureInfo.InvariantCulture, $"{spot.X:0.0} {spot.Z:0.0}");

    private static Vector3 Along(float yaw) => Vector3.Transform(Vector3.UnitZ, Angles.Turn(0, yaw, 0));
}
