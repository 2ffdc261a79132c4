using System.Collections;
using Content.Interface;
using Content.Manners;
using Content.Places;
using Content.Talkers;

namespace Content.Plays;

/// <summary>
/// "wonders SECONDS coming TIMES": comes with a key to marks, prices, coins, machines and trash cans, from any side, on foot and in the saddle, with
/// empty, wrong and full arms. He lets go before it, or is stopped there. Until he has what he has come for, or has heard why not, no more than so
/// many seconds go by without a step, an exchange or a word. With a name at the end he keeps to the places that begin like that.
/// </summary>
internal sealed class WonderStops(IPlayStage stage, PlayLine line)
{
    private const int Keys = 8, Tries = 60;
    private const float Nearest = 3, Farthest = 5.5f, Aside = 0.7f, Straight = 1, Earliest = 1.5f; // metres
    private const float OnFoot = 1.6f, InSaddle = 2.4f, Level = 0.5f, Round = 2, Step = 0.1f; // the same
    private const float Seldom = 0.035f; // of all times: others are in his way
    private const float Going = 4, Held = 0.4f, Halting = 0.8f, Staying = 14, Lost = 7, Breath = 0.6f; // seconds

    private static readonly (string Name, bool IsWanted, int Most)[] Loads =
        [("empty", false, 0), ("one wrong thing in his", false, 1), ("full", false, int.MaxValue), ("what is wanted in his", true, int.MaxValue)];

    private readonly WonderMarks _marks = new(stage.World);
    private readonly Hand _hand = new(stage);
    private readonly Random _chance = new(stage.World.Chance.Next());
    private readonly Way _way = new();
    private double _idle; // seconds at a time
    private int _brought;

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;
    private Vector3 Here => Rider.Intent.Here;
    private bool IsMounted => World.Find<MountHub>() is { IsMounted: true };
    private bool IsAsked => !World.Container.Get<IUIChainService>().IsRunningInBackground || World.Container.Get<SteeringHolds>().IsHeld;

    public IEnumerable Try(float seconds, int times, string place)
    {
        var (home, stops, silent) = (Here, 0, 0);
        for (var time = 0; time < times; time++)
        {
            foreach (var frame in new Calm(stage, line.Wrong).Reach()) yield return frame;
            foreach (var frame in Sit(isMounted: time * 2 >= times)) yield return frame;
            WonderMark[] all = [.. _marks.All().Where(mark => mark.Name.Contains($"/{place}", StringComparison.Ordinal))];
            if (all.Length == 0 && stops > 0) break; // he has paid it bit by bit
            if (all.Length == 0) throw line.Wrong("a mark", "none");
            var (mark, load) = (all[_chance.Next(all.Length)], Loads[_chance.Next(Loads.Length)]);
            if (FindStart(mark.Spot, home) is not var (start, key)) continue;
            Rider.ClearHands();
            Put(start, key);
            foreach (var frame in _hand.Wait(Breath)) yield return frame;
            while (World.Find<OwnWords>() is { IsSilent: false } && !IsAsked) yield return null; // nobody answers while he speaks
            _marks.Load(mark, load.IsWanted, load.Most);
            _marks.Prepare(mark);
            _brought = Rider.ItemHolder.FreeSize;
            foreach (var frame in Come(mark.Spot, key)) yield return frame;
            if (IsAt(mark.Spot))
            {
                var (at, isMounted) = (Here, IsMounted);
                foreach (var frame in Watch(mark)) yield return frame;
                stops++;
                if (_idle > seconds) silent++;
                if (_idle > seconds)
                    stage.Print($"""
                        {_idle:0.0} s of nothing {Vector3.Distance(at, mark.Spot):0.0} m from {mark.Name}, {(isMounted ? "in the saddle" : "on foot")},
                          {load.Name} arms, came {key:0} from {start.X:0.0} {start.Z:0.0} to {at.X:0.0} {at.Z:0.0}
                        """);
            }
            Rider.ClearHands();
            Put(home, 0);
        }
        stage.Print($"{stops} stops, {silent} times he stood about");
        if (stops == 0) throw line.Wrong("a mark to which he gets", "none");
        if (silent > stops * Seldom) throw line.Wrong("an answer wherever he stops", $"none {silent} times of {stops}");
    }

    private IEnumerable Sit(bool isMounted)
    {
        if (isMounted)
            foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
        else if (IsMounted)
            for (var off = World.Find<MountHub>()!.LetRiderOff(); off.MoveNext();) yield return null;
    }

    private void Put(Vector3 spot, float yaw)
    {
        if (IsMounted) HoofWords.Put(World, spot, yaw);
        else RiderWords.Put(stage, spot);
    }

    /// <summary>Until he is there, or something stops him.</summary>
    private IEnumerable Come(Vector3 spot, float key)
    {
        var (way, early) = (Angles.Along(key), _chance.NextSingle() * Earliest);
        var (last, since) = (Here, World.Clock.Time);
        for (var end = since + Going; World.Clock.Time < end && Vector3.Dot(spot - Here, way) > early && World.Clock.Time - since < Held;)
        {
            if (Vector3.Distance(Here, last) > Step) (last, since) = (Here, World.Clock.Time);
            HoofWords.Steer(World, way);
            yield return null;
        }
        HoofWords.Press(World, default);
        foreach (var frame in _hand.Wait(Halting)) yield return frame;
    }

    /// <summary>On the same side of all fences.</summary>
    private bool IsAt(Vector3 spot)
    {
        var metres = Vector3.Distance(Here, spot);
        return metres < (IsMounted ? InSaddle : OnFoot) && MathF.Abs(Here.Y - spot.Y) < Level
            && World.Space.Ways.Find(Here, spot, _way) && _way.Length < metres + Round;
    }

    /// <summary>Whatever he gets, something more may be lacking then.</summary>
    private IEnumerable Watch(WonderMark mark)
    {
        var (voice, began) = (World.Find<OwnWords>()!, World.Clock.Time - Halting);
        var (seen, since) = (Look(), World.Clock.Time - Halting);
        _idle = 0;
        while (World.Clock.Time < began + Staying && _idle < Lost && !IsAsked && !IsAnswered())
        {
            var isBusy = !voice.IsSilent || Rider.Intent is { IsOutOfPicture: true } or { IsSwinging: true } or { AreHandsBusy: true };
            if (isBusy || seen != Look()) (seen, since) = (Look(), World.Clock.Time);
            _idle = Math.Max(_idle, World.Clock.Time - since);
            yield return null;
        }

        bool IsAnswered() => voice.SpokeAt >= began || !mark.Post.IsAlive() || !mark.Post.IsActive || _marks.IsPlain(mark)
            || mark.Pile is { IsEmpty: true } or { IsBeingCollected: true } || mark.Store != null && _brought != Rider.ItemHolder.FreeSize
            || mark.IsForAny && Rider.IsHandsEmpty || FindReason(mark) is { } words && voice.HasSaidLately(words);
    }

    /// <summary>Whoever has heard that lately knows why nothing happens.</summary>
    private string? FindReason(WonderMark mark) => mark.Store is not { } store ? null
        : !mark.IsSource ? store.IsFull ? IdleHands.NoRoom : null
        : store.IsEmpty ? IdleHands.AllGone : Rider.ItemHolder.IsFull ? IdleHands.FullArms : null;

    /// <summary>What a player sees of it.</summary>
    private (Vector3 Here, int Load, double Purse, bool IsOnFoot) Look()
    {
        var purse = World.Container.Get<IGameResourcesService>().GetCount(CurrencyType.Money);
        return (Vector3.Round(Here / Step), Rider.ItemHolder.FreeSize, (double)purse, Rider.Intent.IsOnFoot);
    }

    private (Vector3 Start, float Key)? FindStart(Vector3 spot, Vector3 home)
    {
        var ways = World.Space.Ways;
        for (var tries = 0; tries < Tries; tries++)
        {
            var key = World.Views.Yaw + _chance.Next(Keys) * Angles.PerTurn / Keys;
            var (way, right) = (Angles.Along(key), Angles.Along(key + Angles.PerTurn / 4));
            var start = spot - way * float.Lerp(Nearest, Farthest, _chance.NextSingle()) + right * float.Lerp(-Aside, Aside, _chance.NextSingle());
            if (ways.IsFree(start) && ways.IsReachable(home, start) && ways.IsStraight(start, start + way * Straight)) return (start, key);
        }
        return null;
    }
}
