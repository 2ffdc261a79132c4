using System.Collections;
using Content.Garden;

namespace Content.Plays;

/// <summary>
/// "through SECONDS SHARE [METRES]": watches for so long who walks or dances through whom, or sinks into the ground: people, horses and the rider. Everybody's
/// patience ends at last, so it may happen for that share of a minute in each minute, and no more; with the metres, only so near to the rider.
/// </summary>
internal static class ThroughWords
{
    private const float Depth = 0.25f; // metres that two bodies may share, such as a hand or a tail
    private const float Person = 0.3f; // metres: half the width of one who does not walk about
    private const float Every = 0.1f; // seconds
    private const int Told = 12;

    public static void Teach(PlayWords words) => words.Line("through", line =>
    {
        var seconds = line.Amount(0, "for how many seconds");
        var most = line.Amount(1, "seconds a minute");
        var near = line.Count > 2 ? line.Amount(2, "metres from the rider") : float.PositiveInfinity;
        line.EndsAfter(3);
        return stage => Watch(stage, line, seconds, most, near);
    });

    private static IEnumerable Watch(IPlayStage stage, PlayLine line, float seconds, float most, float near)
    {
        var world = stage.World;
        Dictionary<(string, string), (float Seconds, Vector3 Spot)> met = [];
        var (end, next) = (world.Clock.Time + seconds, 0d);
        while (world.Clock.Time < end)
        {
            yield return null;
            if (world.Clock.Time < next) continue;
            next = world.Clock.Time + Every;
            Note(world, near, met);
        }
        foreach (var ((mover, other), (lasted, spot)) in met.OrderByDescending(static pair => pair.Value.Seconds).Take(Told))
            stage.Print($"{lasted:0.0} s: {mover} through {other}, last at {spot.X:0.0} {spot.Z:0.0}");
        var each = met.Values.Sum(static one => one.Seconds) * 60 / seconds;
        stage.Print($"{each:0.0} s a minute");
        if (each > most) throw line.Wrong($"nobody within another for more than {most} s a minute", $"{each:0.0}");
    }

    private static void Note(World world, float near, Dictionary<(string, string), (float Seconds, Vector3 Spot)> met)
    {
        var rider = world.Find<Player>()!.Transform;
        Outline[] all =
        [
            .. world.All<Bulk>().Where(static one => one.IsWorking).Select(Outline.Of),
            .. world.All<Walker>().Where(static one => one.IsWorking && one.Object.Find<Bulk>() == null)
                .Select(static one => new Outline(one.Object, one.Radius, 0)),
            new(rider, Person, 0),
            .. world.All<Reveller>().Where(static one => one.Object.IsActive).Select(static one => new Outline(one.Object, Person, 0)),
        ];
        for (var i = 0; i < all.Length; i++)
        {
            var spot = all[i].Object.Position;
            if (world.Space.HeightAt(spot) - spot.Y > Depth) Add(all[i], "the ground", spot);
            for (var j = i + 1; j < all.Length; j++)
                if (all[i].DepthIn(all[j]) > Depth) Add(all[i], all[j].Name, all[j].Object.Position);
        }

        void Add(Outline mover, string other, Vector3 spot)
        {
            if (Vector3.Distance(mover.Object.Position, rider.Position) > near) return;
            met[(mover.Name, other)] = (met.GetValueOrDefault((mover.Name, other)).Seconds + Every, spot);
        }
    }
}
