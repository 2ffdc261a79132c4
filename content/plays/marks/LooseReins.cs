/*
 * Measures how soon a pad takes the first of a load after the rider has let go near it. For each
 * time Try picks a pad, has FindStart choose a free start, and lets Load empty the pad and fill
 * his arms. It then steers him along one line, lets go at a random point of it, and watches the
 * pad's free room. Load must come before that watch, since only an emptied pad is sure to have
 * room to lose.
 */
using System.Collections;

namespace Content.Plays;

/// <summary>
/// "lets-go TIMES PLACE": rides with a load to the marks where such goods are wanted, and lets the reins go a little before or behind the middle, as
/// people do. In his arms lies something else, too. Within a moment his load is taken, wherever his horse has come to stand.
/// </summary>
internal sealed class LooseReins(IPlayStage stage, PlayLine line)
{
    private const float Nearest = 5, Furthest = 8, Aside = 0.6f, Early = 1.2f, Late = 1.4f; // metres
    private const float Going = 4, Moment = 3.5f, Watched = 6, Breath = 0.5f; // seconds
    private const int Tries = 60;
    private const float Seldom = 0.05f; // of all times: others are in his way

    private readonly Random _chance = new(stage.World.Chance.Next());

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;
    private Vector3 Here => Rider.CurrentMoveController.Transform.Position;

    public static void Teach(PlayWords words) => words.Line("lets-go", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        var place = line.Count > 1 ? line.Word(1, "how the places begin") : "";
        line.EndsAfter(2);
        return stage => new LooseReins(stage, line).Try(times, place);
    });

    private IEnumerable Try(int times, string place)
    {
        var pads = World.All<ItemTransferMediator>().FindAll(pad => pad.Type == TransferType.Input && pad.InteractableArea.IsInteractionEnabled
            && pad.InteractableArea.InteractionEntityType.HasFlag(InteractionEntityType.Player) && !pad.ItemHolder.ItemFilter.Any
            && pad.Object.Path.Contains($"/{place}", StringComparison.Ordinal));
        if (pads.Count == 0) throw line.Wrong("a mark where he hands over", "none");
        var (faults, sum) = (0, 0f);
        for (var time = 0; time < times; time++)
        {
            // The pads take turns: with three of them, time 4 goes to pads[1].
            var pad = pads[time % pads.Count];
            var mark = pad.InteractableArea.Object.Position;
            foreach (var frame in new Calm(stage, line.Wrong).Reach()) yield return frame;
            foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
            if (FindStart(mark) is not { } start) continue;
            var way = (mark - start).WithY(0).Direction();
            // Moves the aim sideways by up to 0.6 m: a draw of 0.75 gives 0.6 * 0.5 = 0.3 m, and
            // 0.5 leaves it in the middle. The way is then worked out again, so that he heads for
            // the moved aim.
            var aim = mark + Vector3.Cross(way, Vector3.UnitY) * (Aside * (2 * _chance.NextSingle() - 1));
            way = (aim - start).WithY(0).Direction();
            HoofWords.Put(World, start, Angles.YawOf(way));
            Load(pad);
            for (var end = World.Clock.Time + Breath; World.Clock.Time < end;) yield return null;
            // Negative values lie before the aim and positive ones behind it. With -1 the ride
            // below ends when 1 m is left, with 1 when he is 1 m past, unless its 4 s run out
            // first.
            var missed = float.Lerp(-Early, Late, _chance.NextSingle());
            for (var end = World.Clock.Time + Going; World.Clock.Time < end && Vector3.Dot(aim - Here, way) > -missed;)
            {
                HoofWords.Steer(World, way);
                yield return null;
            }
            World.Input.Feed(new(InputKind.Stick, default(Vector2)));
            // Infinity stands for "not taken yet" and keeps the watch going.
            var (began, free, seconds) = (World.Clock.Time, pad.ItemHolder.FreeSize, float.PositiveInfinity);
            // The watch outlasts the moment allowed, so that the report can tell a load taken
            // late, say after 4.2 s, from one not taken at all.
            while (World.Clock.Time - began < Watched && float.IsInfinity(seconds))
            {
                yield return null;
                if (pad.ItemHolder.FreeSize < free) seconds = (float)(World.Clock.Time - began);
            }
            // A load that is never taken counts as 6 s here, or one such time would make the
            // average infinite.
            sum += MathF.Min(seconds, Watched);
            if (seconds < Moment) continue;
            faults++;
            stage.Print($"{pad.Object.Path} takes it after {seconds:0.0} s from who came from {start.X:0.0} {start.Z:0.0}, let go {missed:0.0} m behind it, "
                + $"and is now at {Here.X:0.0} {Here.Z:0.0}");
        }
        stage.Print($"{times} times, {sum / times:0.00} s each, {faults} too late");
        // One in twenty may fail: of 50 times 2.5 are allowed, so two faults pass and a third
        // throws.
        if (faults > times * Seldom) throw line.Wrong("his load taken wherever he lets go", $"{faults} of {times} times not");
    }

    /// <summary>Something else lies below.</summary>
    private void Load(ItemTransferMediator pad)
    {
        var pools = World.Container.Get<IPoolService>();
        foreach (var left in Rider.ItemHolder.RemoveAll()) pools.Despawn(left.Object);
        foreach (var left in pad.ItemHolder.RemoveAll()) pools.Despawn(left.Object);
        var goods = World.All<ItemSpawner>();
        var others = goods.FindAll(one => !ItemFilter.HaveCommon(one.ItemHolder.ItemFilter, pad.ItemHolder.ItemFilter));
        // About every second time, if there are goods that the pad does not take, one of them goes
        // in first. The wanted goods follow and fill the room that is left.
        if (others.Count > 0 && others[_chance.Next(others.Count)] is { } other && _chance.Next(2) == 0)
            pools.SpawnInto(Rider.ItemHolder, other.ItemPrefab);
        // Relies on a spawner whose goods the pad takes; a pad without one would end the play with
        // a null reference here.
        var ware = goods.Find(one => ItemFilter.HaveCommon(one.ItemHolder.ItemFilter, pad.ItemHolder.ItemFilter))!.ItemPrefab;
        while (!Rider.ItemHolder.IsFull && pools.SpawnInto(Rider.ItemHolder, ware) != null) { }
    }

    private Vector3? FindStart(Vector3 mark)
    {
        var ways = World.Space.Ways;
        for (var tries = 0; tries < Tries; tries++)
        {
            var side = Angles.Along(45 * _chance.Next(8));
            var distance = float.Lerp(Nearest, Furthest, _chance.NextSingle());
            var spot = mark + side * distance;
            // The line must be clear to 2 m past the mark, because he may let go as late as 1.4 m
            // behind his aim.
            var beyond = mark - side * 2;
            if (ways.IsFree(spot) && ways.IsStraight(spot, beyond)) return spot;
        }
        // After 60 draws without a free line the caller gets null and goes on to the next time.
        return null;
    }
}
