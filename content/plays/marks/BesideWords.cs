/*
 * Tries each stop on foot and again in the saddle, and fails if the saddle gives what his feet did
 * not. Try lists the free spots round each fitting mark, visits them through Stay, and keeps those
 * where the area did not hold him and his hands stayed empty. Only these are repeated mounted.
 * Each stay sets out from _home, which is therefore read before he is first moved.
 */
using System.Collections;
using Content.Interface;
using Content.Manners;
using Content.Places;
using Content.Scenes;

namespace Content.Plays;

/// <summary>
/// "stops-beside SECONDS": stops round every shelf from which the rider takes goods, first on foot and then with his horse's nose or side over the mark.
/// Where his own feet get him nothing, he gets nothing in the saddle either.
/// </summary>
internal sealed class BesideWords
{
    private const int Sides = 8;
    private const float Breath = 0.5f; // seconds until nothing flies into his arms any more

    private static readonly float[] Metres = [1.3f, 1.6f, 2];

    private readonly IPlayStage _stage;
    private readonly Hand _hand;
    private readonly Vector3 _home;

    private BesideWords(IPlayStage stage)
    {
        _stage = stage;
        _hand = new(stage);
        _home = Rider.Intent.Here;
    }

    private World World => _stage.World;
    private Player Rider => World.Find<Player>()!;

    public static void Teach(PlayWords words) => words.Line("stops-beside", line =>
    {
        var seconds = line.Amount(0, "for how many seconds");
        line.EndsAfter(1);
        return stage => new BesideWords(stage).Try(line, seconds);
    });

    private IEnumerable Try(PlayLine line, float seconds)
    {
        // The list is complete before he first moves, so an area that changes during the stays
        // neither adds nor drops a stop.
        List<MarkVisit> stops = [.. World.All<Unasked>().FindAll(IsForHim).SelectMany(FindStops)];
        List<MarkVisit> without = [];
        foreach (var stop in stops)
        {
            foreach (var frame in Stay(stop, yaw: null, seconds)) yield return frame;
            var isUnnoticed = !stop.Goal.Get<InteractableArea>().Holds(InteractionEntityType.Player); // or the shelf may just have been empty
            if (isUnnoticed && Rider.IsHandsEmpty) without.Add(stop);
        }
        var unwanted = 0;
        // Each spot is tried twice: with 0 the nose points at the mark, and a quarter turn lays
        // the horse's side toward it.
        foreach (var stop in without)
            foreach (var aslant in (float[])[0, Angles.PerTurn / 4])
            {
                foreach (var frame in RideWords.Mount(_stage, line)) yield return frame;
                foreach (var frame in Stay(stop, Angles.YawOf(stop.Goal.Position - stop.Start) + aslant, seconds)) yield return frame;
                if (Rider.IsHandsEmpty || World.Find<Unasked>(goods => goods.Mark == stop.Goal)!.IsAwaited(stop.Start)) continue; // he steps up to those
                unwanted++;
                _stage.Print(stop.Tell("fills his arms only in the saddle", Rider.Intent.Here));
            }
        Rider.ClearHands();
        _stage.Print($"{stops.Count} stops, {without.Count} without goods on foot, and {unwanted} times with them in the saddle");
        if (unwanted > 0) throw line.Wrong("the same on foot and in the saddle", $"goods for his horse alone {unwanted} times");
    }

    private static bool IsForHim(Unasked goods) => goods.Mark.Get<InteractableArea>() is { IsWorking: true } area
        && area.InteractionEntityType.HasFlag(InteractionEntityType.Player) && !area.IsGoal();

    /// <summary>
    /// Gives up to 8 * 3 = 24 spots for a mark; side 2 lies a quarter turn round it, at 1.3, 1.6
    /// and 2 m.
    /// </summary>
    private IEnumerable<MarkVisit> FindStops(Unasked goods)
    {
        for (var side = 0; side < Sides; side++)
            foreach (var metres in Metres)
            {
                var spot = goods.Mark.Position + Angles.Along(side * Angles.PerTurn / Sides, metres);
                if (World.Space.Ways.IsFree(spot) && World.Space.Ways.IsReachable(_home, spot)) yield return new(goods.Mark, spot, isLaden: false);
            }
    }

    /// <summary>
    /// Without a yaw he stands there on foot, with one he is mounted and turned that way. It ends
    /// early once something is in his arms, so the caller reads the result from Rider.IsHandsEmpty.
    /// </summary>
    private IEnumerable Stay(MarkVisit stop, float? yaw, float seconds)
    {
        // He waits at home first, so that goods still flying from the last stop land now and are
        // not taken for those of the next.
        RiderWords.Put(_stage, _home);
        foreach (var frame in _hand.Wait(Breath)) yield return frame;
        while (Rider.Intent.IsOutOfPicture)
            foreach (var frame in Answers.Find(_hand) ?? _hand.Wait(Breath)) yield return frame;
        // The enumerator is stepped by hand, one frame a step, and must have ended before he is
        // placed on foot.
        if (yaw == null && World.Find<MountHub>() is { IsMounted: true } mounts)
            for (var off = mounts.LetRiderOff(); off.MoveNext();) yield return null;
        stop.Prepare();
        if (yaw is { } to) HoofWords.Put(World, stop.Start, to);
        else RiderWords.Put(_stage, stop.Start);
        for (var end = World.Clock.Time + seconds; World.Clock.Time < end && Rider.IsHandsEmpty;) yield return null;
    }
}
