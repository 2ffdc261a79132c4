using Content.Horses;

namespace Content.Plays;

/// <summary>
/// "watch-herd" looks on from there like "watch-horses", but at all horses that are seen, whatever they are there for. "in-each-other" is for how
/// many seconds of each minute two of them have stood in each other, be it only with a head, and "in-hers" for how many the player's horse was one of
/// them. Each time is printed when it is over.
/// </summary>
internal sealed class HerdApart : LooksOn
{
    private const float Deep = 0.2f, HeadRoom = 0.55f; // metres that two bodies share, and from spine to spine where a head is in somebody
    private const float ToldFrom = 0.15f; // seconds
    private const float Put = 0.25f; // metres: who begins as deep as that was put there by the play

    private readonly IPlayStage _stage;
    private readonly World _world;
    private readonly Dictionary<(HorseVisualController, HorseVisualController), (float Seconds, float Depth)> _met = [];
    private float _watched, _spent, _own; // seconds

    private HerdApart(IPlayStage stage)
    {
        _stage = stage;
        _world = stage.World;
    }

    public static void Teach(PlayWords words) => Teach<HerdApart>(words, "watch-herd", static stage => new(stage),
        ("in-each-other", static watch => watch.EachMinute(watch._spent)),
        ("in-hers", static watch => watch.EachMinute(watch._own)));

    private string EachMinute(float seconds) => (seconds * 60 / MathF.Max(_watched, 1)).ToString("0.00");

    protected override void Look()
    {
        _watched += _world.Clock.Delta;
        var all = Working<HorseVisualController>(_world).FindAll(static one => one.Object.Find<LeavesPicture>() is not { Opacity: 0 });
        for (var i = 0; i < all.Count; i++)
            for (var j = i + 1; j < all.Count; j++) Look(all[i], all[j]);
    }

    private void Look(HorseVisualController one, HorseVisualController other)
    {
        var depth = DepthOf(one, other);
        var isNew = !_met.TryGetValue((one, other), out var meeting);
        if (depth > 0)
        {
            if (isNew && depth > Put) meeting.Seconds = float.NegativeInfinity;
            else if (meeting.Seconds >= 0)
            {
                _spent += _world.Clock.Delta;
                if (IsOwn(one) || IsOwn(other)) _own += _world.Clock.Delta;
            }
            _met[(one, other)] = (meeting.Seconds + _world.Clock.Delta, MathF.Max(meeting.Depth, depth));
            return;
        }
        if (isNew) return;
        _met.Remove((one, other));
        if (meeting.Seconds < ToldFrom) return;
        var here = one.Object.Position;
        _stage.Print($"{one.Object.Name} {meeting.Depth:0.00} m deep in {other.Object.Path} for {meeting.Seconds:0.0} s, until {here.X:0.0} {here.Z:0.0}");
    }

    private static float DepthOf(HorseVisualController one, HorseVisualController other)
    {
        const float FarOff = 4; // metres
        if (Vector3.Distance(one.Object.Position, other.Object.Position) > FarOff) return 0;
        var (body, otherBody) = (Outline.Of(one), Outline.Of(other));
        var heads = IsFoal(one) || IsFoal(other) ? 0 : HeadRoom - body.HeadsApart(otherBody); // they nuzzle it from above
        return MathF.Max(body.DepthIn(otherBody) - Deep, heads);
    }

    private static bool IsOwn(HorseVisualController horse) => horse.Object.Has<RidingHorseActor>(out _);

    private static bool IsFoal(HorseVisualController horse) => horse.GrowingController.TargetGFX.LocalScale.X < 0.75f;
}
