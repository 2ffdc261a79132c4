using System.Collections;

namespace Content.Plays;

/// <summary>
/// "bars TIMES SECONDS": looks where people on foot walk most, and then stands on his horse in their way, at that many places for so long. They go
/// round her, and nobody stays behind because of her.
/// </summary>
internal sealed class BarsWords
{
    private const float Watching = 120, Settling = 2, Every = 0.1f; // seconds
    private const float Apart = 3, AtPlace = 1.8f; // metres between two such places, and to where somebody has to stand
    private const float Deep = 0.25f, Share = 2; // metres that two bodies may share, and seconds a minute for which more may be
    private const float Close = 2, Headway = 0.2f, Longest = 4; // metres round her, metres in each look, and seconds for which anybody stands before her

    private readonly IPlayStage _stage;
    private readonly Dictionary<(int X, int Z), int> _seen = [];
    private readonly Dictionary<Walker, (Vector3 Spot, float Seconds)> _held = [];
    private float _inside, _longest;

    private BarsWords(IPlayStage stage) => _stage = stage;

    private World World => _stage.World;

    public static void Teach(PlayWords words) => words.Line("bars", line =>
    {
        var times = (int)line.Amount(0, "how many places");
        var seconds = line.Amount(1, "for how many seconds");
        line.EndsAfter(2);
        return stage => new BarsWords(stage).Stand(line, times, seconds);
    });

    private IEnumerable Stand(PlayLine line, int times, float seconds)
    {
        foreach (var frame in Watch(Watching, NoteWays)) yield return frame;
        var horse = World.Find<RidingHorseActor>()?.Object ?? throw line.Wrong("a horse in this scene", "none");
        var (all, longest) = (0f, 0f);
        var spots = ChooseSpots(times);
        foreach (var (spot, yaw) in spots)
        {
            HoofWords.Put(World, spot, yaw);
            foreach (var frame in Watch(Settling, static () => { })) yield return frame;
            (_inside, _longest) = (0, 0);
            _held.Clear();
            foreach (var frame in Watch(seconds, () => LookAround(horse))) yield return frame;
            all += _inside;
            longest = MathF.Max(longest, _longest);
            _stage.Print($"at {spot.X:0.0} {spot.Z:0.0}: {_inside:0.0} s in her, {_longest:0.0} s held");
        }
        var each = all * 60 / (seconds * spots.Count);
        _stage.Print($"{each:0.00} s a minute");
        if (each > Share || longest > Longest) throw line.Wrong("people who go round his horse and on", $"{each:0.00} s a minute in her, {longest:0.0} s held");
    }

    private IEnumerable Watch(float seconds, Action look)
    {
        var (end, next) = (World.Clock.Time + seconds, 0d);
        while (World.Clock.Time < end)
        {
            yield return null;
            if (World.Clock.Time < next) continue;
            next = World.Clock.Time + Every;
            look();
        }
    }

    private IEnumerable<Walker> OnFoot() => World.All<Walker>().Where(static one => one.IsWorking && one.Object.Find<Bulk>() == null);

    private void NoteWays()
    {
        foreach (var one in OnFoot())
        {
            if (one.Velocity == default) continue;
            var spot = one.Object.Position;
            var cell = ((int)MathF.Floor(spot.X), (int)MathF.Floor(spot.Z));
            _seen[cell] = _seen.GetValueOrDefault(cell) + 1;
        }
    }

    private List<(Vector3 Spot, float Yaw)> ChooseSpots(int times)
    {
        var places = World.All<GroundMark>().Where(static mark => mark.IsWorking && mark.Sign != GroundSign.Around).Select(static mark => mark.Object)
            .Concat(World.All<Obstacle>().Where(static one => one.IsWorking && one.IsOnlyAvoided).Select(static one => one.Object)).ToList();
        List<(Vector3 Spot, float Yaw)> spots = [];
        foreach (var (x, z) in _seen.OrderByDescending(static one => one.Value).ThenBy(static one => one.Key).Select(static one => one.Key))
        {
            var spot = new Vector3(x + 0.5f, 0, z + 0.5f);
            if (spots.Count == times) break;
            if (!World.Space.Ways.IsFree(spot) || spots.Exists(other => Vector3.Distance(other.Spot, spot) < Apart)
                || places.Exists(place => Vector3.Distance(place.Position.WithY(0), spot) < AtPlace)) continue;
            spots.Add((spot, spots.Count * 45));
        }
        return spots;
    }

    private void LookAround(SceneObject horse)
    {
        var own = Outline.Of(horse.Get<Bulk>());
        foreach (var one in OnFoot())
        {
            var here = one.Object.Position;
            var isAtWork = one.WayLeft < Headway; // beside the rider, whose horse has stepped up to the same pump
            var isNear = one.IsOnWay && one.IsWayComplete && !isAtWork && Vector3.Distance(here, horse.Position) < Close;
            var (spot, seconds) = _held.GetValueOrDefault(one, (here, 0));
            _held[one] = isNear && Vector3.Distance(spot, here) < Headway ? (spot, seconds + Every) : (here, 0);
            _longest = MathF.Max(_longest, _held[one].Seconds);
            if (own.DepthIn(new(one.Object, one.Radius, 0)) > Deep) _inside += Every;
        }
    }
}
