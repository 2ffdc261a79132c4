using System.Collections;

namespace Content.Plays;

/// <summary>
/// "halts TIMES": the rider lets the reins go where his horse has just passed through a guest's, at a place where that stands. A moment later she has
/// taken a few steps out of it. "halts TIMES PLACE" keeps to the horses at places whose names begin like that.
/// </summary>
internal sealed class HaltWords
{
    private const float Key = 45, Within = 0.7f, AtPlace = 6; // degrees between the ways of the keys, and metres
    private const float Deep = 0.25f; // metres that two of them may share
    private const float Watched = 6, Moment = 2.5f; // seconds
    private const int Tries = 400;

    private readonly IPlayStage _stage;
    private readonly PlayLine _line;
    private readonly Random _chance;

    private HaltWords(IPlayStage stage, PlayLine line)
    {
        _stage = stage;
        _line = line;
        _chance = new(stage.World.Chance.Next());
    }

    /// <summary>How the names begin of the only places at which he halts.</summary>
    private string? Place { get; init; }

    private World World => _stage.World;
    private SceneObject Horse => World.Find<RidingHorseActor>()!.Object;

    public static void Teach(PlayWords words) => words.Line("halts", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        var place = line.Count > 1 ? line.Word(1, "how the places begin") : null;
        line.EndsAfter(2);
        return stage => new HaltWords(stage, line) { Place = place }.Halt(times);
    });

    private IEnumerable Halt(int times)
    {
        var stays = 0;
        for (var time = 0; time < times; time++)
        {
            foreach (var frame in new Calm(_stage, _line.Wrong).Reach()) yield return frame;
            foreach (var frame in RideWords.Mount(_stage, _line)) yield return frame;
            for (var tries = 0; !TryToBegin(); tries++)
            {
                if (tries == Tries) throw _line.Wrong("a guest's horse that stands there", "none");
                yield return null;
            }
            var (start, yaw, inside) = (Horse.Position, Horse.Yaw, 0f);
            for (var end = World.Clock.Time + Watched; World.Clock.Time < end;)
            {
                yield return null;
                if (IsInOther()) inside += World.Clock.Delta;
            }
            if (inside <= Moment) continue;
            stays++;
            _stage.Print($"{inside:0.0} s in another, from {start.X:0.0} {start.Z:0.0} looking {yaw:0}");
        }
        if (stays > 0) throw _line.Wrong("a horse that steps out of others", $"one that stays in them {stays} of {times} times");
    }

    private bool TryToBegin()
    {
        var standing = World.All<HorseManners>().FindAll(IsMeant);
        if (standing.Count == 0) return false;
        var (yaw, ways) = (_chance.Next(8) * Key, World.Space.Ways);
        var spot = standing[_chance.Next(standing.Count)].Object.Position
            + Angles.Along(yaw) * (Within * _chance.NextSingle());
        if (!ways.IsFree(spot) || !ways.IsReachable(Horse.Position, spot)) return false;
        HoofWords.Put(World, spot, yaw);
        return true;
    }

    private bool IsMeant(HorseManners guests) => guests.IsWorking && !guests.Object.Get<SplineNavigator>().IsOnWay && (Place == null
        || World.Find<GroundMark>(mark => mark.Object.Path.Contains($"/{Place}", StringComparison.Ordinal)
            && Vector3.Distance(mark.Object.Position, guests.Object.Position) < AtPlace) != null);

    private bool IsInOther()
    {
        var own = Outline.Of(Horse.Get<Bulk>());
        return World.Find<Bulk>(other => other.IsWorking && other.Object != Horse && own.DepthIn(Outline.Of(other)) > Deep) != null;
    }
}
