using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "seen METRES" puts the rider on all free ground, so many metres apart, and has him go a little from there; after "mount" with his horse.
/// Nothing may hide most of either for longer than it takes to fade, and nothing that stands there may stay half faded, but for poles and feasts. What lay on
/// something that has gone, or hung on it, has gone as well. A star with a level hangs over what takes it.
/// </summary>
internal sealed class SightWords
{
    private const float Settling = 0.7f, Going = 1, Glimpse = 0.4f; // seconds
    private const int Ways = 8; // as many as keys give
    private const float OfSpots = 100; // at one of so many he may stop just behind a post, or his horse just before him

    private readonly IPlayStage _stage;
    private readonly Hand _hand;
    private readonly Random _chance;
    private readonly List<string> _hidden = [], _halfGone = [], _inAir = [], _astray = [];

    private SightWords(IPlayStage stage)
    {
        _stage = stage;
        _hand = new(stage);
        _chance = new(stage.World.Chance.Next());
    }

    private World World => _stage.World;
    private Player Rider => World.Find<Player>()!;

    public static void Teach(PlayWords words) => words.Line("seen", line =>
    {
        var apart = (float)line.Amount(0, "metres between two spots");
        line.EndsAfter(1);
        return stage => new SightWords(stage).Go(line, apart);
    });

    private IEnumerable Go(PlayLine line, float apart)
    {
        var calm = new Calm(_stage, line.Wrong);
        foreach (var frame in calm.Reach()) yield return frame;
        Touch(false);
        var start = Rider.Transform.Position;
        var spots = FindSpots(start, apart);
        foreach (var spot in spots)
        {
            Put(spot);
            foreach (var frame in _hand.Wait(Settling)) yield return frame;
            foreach (var frame in LookForHalfGone()) yield return frame;
            foreach (var one in new LeftInAir(World).Find()) Report(_inAir, one);
            if (StrayStar.Find(World) is { } stray) Report(_astray, stray);
            foreach (var frame in GoOn()) yield return frame;
            if (!World.Container.Get<IUIChainService>().IsRunningInBackground)
                foreach (var frame in calm.Reach()) yield return frame; // offers come of themselves
        }
        Put(start);
        Touch(true);
        _stage.Print($"{spots.Count} spots");
        if (_halfGone.Count > 0) throw line.Wrong("whatever stands there whole or gone", $"{_halfGone.Count} things half faded");
        if (_inAir.Count > 0) throw line.Wrong("nothing left in the air", $"{_inAir.Count} things there");
        if (_astray.Count > 0) throw line.Wrong("each level over what takes it", $"{_astray.Count} over something else");
        if (_hidden.Count <= MathF.Ceiling(spots.Count / OfSpots)) yield break;
        throw line.Wrong($"the rider seen at {spots.Count} spots", $"him hidden {_hidden.Count} times");
    }

    /// <summary>Meanwhile no door leads him away, no screen opens, and no work takes him off his horse.</summary>
    private void Touch(bool isOn)
    {
        if (isOn) Rider.Interactor.Enable();
        else Rider.Interactor.Disable();
        if (World.Find<MountHub>() is { IsMounted: true } mounts) mounts.RidingHorseActor!.RidingMoveController.Hooves.Enabled = isOn;
    }

    private void Put(Vector3 spot)
    {
        if (World.Find<MountHub>() is { IsMounted: true }) HoofWords.Put(World, spot, AnyWay());
        else RiderWords.Put(_stage, spot);
    }

    private List<Vector3> FindSpots(Vector3 start, float apart)
    {
        var ground = World.Space.Ground!;
        var ways = World.Space.Ways;
        List<Vector3> spots = [];
        for (var x = ground.Low.X; x <= ground.High.X; x += apart)
            for (var z = ground.Low.Y; z <= ground.High.Y; z += apart)
                if (new Vector3(x, World.Space.HeightAt(new(x, 0, z)), z) is var spot && ways.IsFree(spot) && ways.IsReachable(start, spot)) spots.Add(spot);
        return spots;
    }

    /// <summary>Looks again, since a thing may be just about to go, and then to come back.</summary>
    private IEnumerable LookForHalfGone()
    {
        var found = FindHalfGone();
        for (var look = 0; look < 3 && found.Count > 0; look++)
        {
            foreach (var frame in _hand.Wait(Glimpse)) yield return frame;
            found = [.. found.Intersect(FindHalfGone())];
        }
        foreach (var one in found) Report(_halfGone, $"{one.Object.Path} is half gone");
    }

    private List<View> FindHalfGone() => World.All<View>().FindAll(static view =>
        view is { ShadesGround: true, Opacity: > 0 and < 1, Foot: not Foot.Pole } && view.Object.Find<Centrepiece>() == null);

    private void Report(List<string> faults, string fault)
    {
        var here = Rider.Transform.Position;
        faults.Add($"at {here.X:0.0} {here.Z:0.0} {fault}");
        _stage.Print(faults[^1]);
    }

    private IEnumerable GoOn()
    {
        var cover = new RiderCover(World);
        var (clock, way) = (World.Clock, Angles.Along(AnyWay()));
        var seen = clock.RealTime - Glimpse; // he has stood there for a while
        World.Input.Feed(new(InputKind.Stick, Flattening.Flat(way)));
        for (var end = clock.RealTime + Going; clock.RealTime < end;)
        {
            var hides = cover.Find();
            if (hides == null) seen = clock.RealTime;
            if (clock.RealTime - seen >= Glimpse)
            {
                Report(_hidden, hides!);
                break;
            }
            foreach (var frame in _hand.Wait(Glimpse / 4)) yield return frame;
        }
        HoofWords.Press(World, default);
        yield return null;
    }

    private float AnyWay() => _chance.Next(Ways) * Angles.PerTurn / Ways;
}
