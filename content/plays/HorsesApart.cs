using System.Globalization;

namespace Content.Plays;

/// <summary>
/// "watch-horses" looks on from there, whatever the next lines do, until it is said again or the game restarts. "in-horses" is then for how
/// many seconds of each minute in the saddle the player's horse has stood deep in others. Each time is printed when it is over.
/// </summary>
internal sealed class HorsesApart
{
    private const float Deep = 0.35f; // metres, of 0.76 from flank to flank
    private const float ToldFrom = 0.1f; // seconds

    private readonly IPlayStage _stage;
    private readonly World _world;
    private float _ridden, _spent;
    private Meeting _now;

    private HorsesApart(IPlayStage stage)
    {
        _stage = stage;
        _world = stage.World;
    }

    private float SecondsEachMinute => _ridden == 0 ? 0 : _spent * 60 / _ridden;

    public static void Teach(PlayWords words)
    {
        (HorsesApart Watch, IDisposable Hook)? watched = null;
        words.Line("watch-horses", line =>
        {
            line.EndsAfter(0);
            return PlayWords.Now(stage =>
            {
                watched?.Hook.Dispose();
                var watch = new HorsesApart(stage);
                watched = (watch, stage.World.Frame.On(Phase.End, watch.Look));
            });
        });
        words.CostlyValue("in-horses", _ => watched?.Watch.SecondsEachMinute.ToString("0.00", CultureInfo.InvariantCulture));
    }

    private void Look()
    {
        if (_world.Find<RidingHorseActor>() is not { RidingMoveController.IsMounted: true } ridden) return;
        var seconds = _world.Clock.Delta;
        _ridden += seconds;
        var own = Outline.Of(ridden.Object.Get<Bulk>());
        var deepest = default(Meeting);
        foreach (var other in _world.All<Bulk>())
        {
            if (!other.IsWorking || other.Object == ridden.Object) continue;
            var depth = own.DepthIn(Outline.Of(other));
            if (depth > MathF.Max(Deep, deepest.Depth)) deepest = new(other.Object.Path, depth, seconds);
        }
        _spent += deepest.Seconds;
        if (deepest.Depth > 0) _now = deepest with { Depth = MathF.Max(deepest.Depth, _now.Depth), Seconds = _now.Seconds + seconds };
        else EndMeeting(ridden.Object);
    }

    private void EndMeeting(SceneObject ridden)
    {
        if (_now.Seconds > ToldFrom)
            _stage.Print(string.Create(CultureInfo.InvariantCulture,
                $"{_now.Depth:0.00} m deep in {_now.Whom} for {_now.Seconds:0.0} s, until {ridden.Position.X:0.0} {ridden.Position.Z:0.0}"));
        _now = default;
    }

    private readonly record struct Meeting(string Whom, float Depth, float Seconds);
}
