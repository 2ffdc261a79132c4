namespace Content.Plays;

/// <summary>
/// "watch-horses" looks on from there, whatever the next lines do, until it is said again or the game restarts. "in-horses" is then for how
/// many seconds of each minute in the saddle the player's horse has stood deep in others, and "in-way" for how many of each minute on foot she has
/// rested where the arrow led or on a mark. "in-people" is for how many seconds of each minute he or his horse has walked through somebody.
/// Each time is printed when it is over.
/// </summary>
internal sealed class HorsesApart : LooksOn
{
    private const float Deep = 0.35f; // metres, of 0.76 from flank to flank
    private const float InSomebody = 0.25f, OnFoot = 0.3f; // metres, and half the width of a person
    private const float ToldFrom = 0.1f; // seconds

    private readonly IPlayStage _stage;
    private readonly World _world;
    private float _ridden, _spent, _onFoot, _barred;
    private float _among; // people
    private Meeting _now, _person;

    private HorsesApart(IPlayStage stage)
    {
        _stage = stage;
        _world = stage.World;
    }

    public static void Teach(PlayWords words) => Teach<HorsesApart>(words, "watch-horses", static stage => new(stage),
        ("in-horses", static watch => EachMinute(watch._spent, watch._ridden)),
        ("in-people", static watch => EachMinute(watch._among, watch._ridden + watch._onFoot)),
        ("in-way", static watch => EachMinute(watch._barred, watch._onFoot)));

    private static string EachMinute(float seconds, float of) => (of == 0 ? 0 : seconds * 60 / of).ToString("0.00");

    protected override void Look()
    {
        if (_world.Find<RidingHorseActor>() is not { } horse) return;
        if (horse.RidingMoveController.IsMounted) LookAtOthers(horse, _world.Clock.Delta);
        else LookBelow(horse, _world.Clock.Delta);
        LookAtPeople(_world.Clock.Delta);
    }

    private void LookAtPeople(float seconds)
    {
        if (_world.Find<Player>() is not { CurrentMoveController: { IsEnabled: true, Transform: var mover } }) return;
        var own = mover.Find<Bulk>() is { } horse ? Outline.Of(horse) : new(mover, OnFoot, 0);
        foreach (var other in Working<Walker>(_world))
        {
            if (other.Object.Has<Bulk>(out _)) continue;
            var depth = own.DepthIn(new(other.Object, other.Radius, 0));
            if (depth < InSomebody) continue;
            _among += seconds;
            _person = new(other.Object.Name, MathF.Max(depth, _person.Depth), _person.Seconds + seconds);
            return;
        }
        EndMeeting(mover, ref _person);
    }

    private void LookBelow(RidingHorseActor horse, float seconds)
    {
        _onFoot += seconds;
        if (horse.IsStanding && FindBarred(horse.Object.Position) is { } barred)
        {
            _barred += seconds;
            _now = new(barred, 0, _now.Seconds + seconds);
        }
        else EndMeeting(horse.Object, ref _now);
    }

    private string? FindBarred(Vector3 spot)
    {
        var goal = _world.Find<Player>()?.Intent.Goal;
        if (goal != null && Vector3.Distance(goal.Position, spot) < NearMark.OnPaint) return goal.Path;
        return _world.Find<GroundMark>(IsBelow)?.Object.Path;

        bool IsBelow(GroundMark mark) => mark.IsWorking && mark.Sign != GroundSign.Around && Vector3.Distance(mark.Object.Position, spot) < NearMark.OnPaint;
    }

    private void LookAtOthers(RidingHorseActor ridden, float seconds)
    {
        _ridden += seconds;
        var own = Outline.Of(ridden.Object.Get<Bulk>());
        var deepest = default(Meeting);
        foreach (var other in Working<Bulk>(_world))
        {
            if (other.Object == ridden.Object) continue;
            var depth = own.DepthIn(Outline.Of(other));
            if (depth > MathF.Max(Deep, deepest.Depth)) deepest = new(other.Object.Path, depth, seconds);
        }
        _spent += deepest.Seconds;
        if (deepest.Depth > 0) _now = deepest with { Depth = MathF.Max(deepest.Depth, _now.Depth), Seconds = _now.Seconds + seconds };
        else EndMeeting(ridden.Object, ref _now);
    }

    private void EndMeeting(SceneObject here, ref Meeting meeting)
    {
        if (meeting.Seconds > ToldFrom)
        {
            var how = meeting.Depth > 0 ? $"{meeting.Depth:0.00} m deep in" : "rests at";
            _stage.Print($"{how} {meeting.Whom} for {meeting.Seconds:0.0} s, until {here.Position.X:0.0} {here.Position.Z:0.0}");
        }
        meeting = default;
    }

    private readonly record struct Meeting(string Whom, float Depth, float Seconds);
}
