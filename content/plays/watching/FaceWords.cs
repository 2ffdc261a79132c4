using System.Collections;
using Content.Horses;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "faces TIMES arrivals": a new horse comes to the rider at so many places, at first to him in the saddle and then on foot, with his own horse beside
/// him. "faces TIMES treats" has his own horse enjoy something at one place of work after the other. For most of each moment one sees her face.
/// </summary>
internal sealed class FaceWords
{
    private const float Glance = 0.2f, Settling = 0.5f, Setting = 2; // seconds: the last until she has come into the picture
    private const float Longest = 12, Patience = 2; // also seconds
    private const float Beside = 2.2f, AtWork = 5, Gateway = 5; // metres
    private const float OfMoments = 20; // in one of so many somebody passes, or something does not make way

    private readonly IPlayStage _stage;
    private readonly PlayLine _line;
    private readonly Hand _hand;
    private readonly Random _chance;
    private readonly RidingHorseActor _horse;
    private int _seen, _hidden;
    private Vector3 _start; // nobody comes to where one cannot get from there

    private FaceWords(IPlayStage stage, PlayLine line)
    {
        (_stage, _line) = (stage, line);
        _hand = new(stage);
        _chance = new(stage.World.Chance.Next());
        _horse = World.Find<RidingHorseActor>() ?? throw line.Wrong("a horse to ride", "none in this scene");
    }

    private World World => _stage.World;
    private CameraController Camera => World.Find<CameraController>()!;

    public static void Teach(PlayWords words) => words.Line("faces", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        var isArrival = line.Has(1, "arrivals");
        if (!isArrival && !line.Has(1, "treats")) throw line.Wrong("\"arrivals\" or \"treats\"", $"\"{line.Word(1, "which moments")}\"");
        line.EndsAfter(2);
        return stage => new FaceWords(stage, line).Show(times, isArrival);
    });

    private IEnumerable Show(int times, bool isArrival)
    {
        foreach (var frame in new Calm(_stage, _line.Wrong).Reach()) yield return frame;
        _start = _horse.Object.Position;
        for (var time = 0; time < times; time++)
        {
            foreach (var frame in time < times / 2 ? RideWords.Mount(_stage, _line) : GetOff()) yield return frame;
            foreach (var frame in isArrival ? Arrive() : Enjoy(time)) yield return frame;
        }
        if (_seen + _hidden == 0) throw _line.Wrong($"some of {times} moments", "none that came about");
        _stage.Print($"her face was seen {_seen} times, and hidden {_hidden} times");
        if (_hidden > MathF.Ceiling(times / OfMoments)) throw _line.Wrong("her face seen whenever the camera comes near", $"it hidden {_hidden} times");
    }

    private IEnumerable GetOff()
    {
        _horse.RidingMoveController.Dismount();
        while (_horse.RidingMoveController.IsMounted) yield return null;
    }

    private IEnumerable Arrive()
    {
        foreach (var frame in Put(FindSpot())) yield return frame;
        var bought = World.Find<BoughtHorses>()!;
        var one = bought.Make(World.Container.Get<IStableService>().GetAllHorses()[^1]);
        var moment = bought.Befriend(one, "She");
        foreach (var frame in Watch(one.Object, () => moment.IsRunning, "a new horse")) yield return frame;
        World.Container.Get<IPoolService>().Despawn(one);
    }

    private IEnumerable Enjoy(int time)
    {
        var treats = World.All<HorseTreat>().FindAll(static one => one.Place.Object.IsActive);
        if (treats.Count == 0) throw _line.Wrong("a place with a treat for her", "none that is open");
        var treat = treats[time % treats.Count];
        treat.Owe(); // the camera comes near for the first one alone
        foreach (var frame in Put(World.Space.Ways.NearestFree(treat.Stall.Position + AnyWay(AtWork * _chance.NextSingle())))) yield return frame;
        for (var end = World.Clock.Time + Patience; !treat.TryRepeat(isAtWork: false) && World.Clock.Time < end;) yield return null;
        foreach (var frame in Watch(_horse.Object, () => !treat.IsOver, treat.Place.Object.Name)) yield return frame;
    }

    private Vector3 FindSpot()
    {
        var (ground, ways) = (World.Space.Ground!, World.Space.Ways);
        for (; ; )
        {
            var way = new Vector2(_chance.NextSingle(), _chance.NextSingle()) * (ground.High - ground.Low);
            var spot = new Vector3(ground.Low.X + way.X, 0, ground.Low.Y + way.Y);
            if (!ways.IsFree(spot) || !ways.IsReachable(_start, spot)) continue;
            var isInGateway = World.Find<Thoroughfare>(one => Vector3.Distance(one.Object.Position, spot) < Gateway) != null;
            if (!isInGateway && !World.Find<Intent>()!.WouldMeanMark(spot)) return spot; // or he would leave
        }
    }

    private Vector3 AnyWay(float metres) => Angles.Along(_chance.Next(360), metres);

    private IEnumerable Put(Vector3 spot)
    {
        RiderWords.Put(_stage, spot);
        if (!_horse.RidingMoveController.IsMounted) HoofWords.Put(World, World.Space.Ways.NearestFree(spot + AnyWay(Beside)), _chance.Next(360));
        foreach (var frame in _hand.Wait(Settling)) yield return frame;
    }

    private IEnumerable Watch(SceneObject horse, Func<bool> lasts, string what)
    {
        var cover = new FaceCover(World, horse);
        var here = World.Find<Player>()!.Transform.Position;
        var (seen, near) = (0, 0f);
        List<string> hides = [];
        for (var end = World.Clock.Time + Longest; lasts() && World.Clock.Time < end;)
        {
            foreach (var frame in _hand.Wait(Glance)) yield return frame;
            near = Camera.IsAtMoment ? near + Glance : 0;
            if (near < Setting) continue;
            if (cover.Find() is { } one) hides.Add(one);
            else seen++;
        }
        if (hides.Count <= seen) _seen += Math.Sign(seen);
        else
        {
            _hidden++;
            var worst = hides.CountBy(static one => one).MaxBy(static one => one.Value).Key;
            _stage.Print($"{what}, he at {here.X:0.0} {here.Z:0.0}: her face is behind {worst}");
        }
    }
}
