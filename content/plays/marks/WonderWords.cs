using System.Collections;
using Content.Interface;
using Content.Places;
using Content.Talkers;

namespace Content.Plays;

/// <summary>
/// "wonders SECONDS": stops at every mark where goods change hands or guests are served, on foot or in the saddle, and lacks something each time.
/// Within so many seconds something has to happen there, or he has to say why nothing does. "wonders SECONDS coming TIMES" comes there by key.
/// </summary>
internal sealed class WonderWords
{
    private const float Breath = 0.5f, ForCoins = 2; // seconds: until nothing flies into his arms, and more beside coins, for which he may have come
    private const float LettingGo = 0.1f; // also seconds: his horse has heard by then that he has let go

    private readonly IPlayStage _stage;
    private readonly Hand _hand;
    private readonly WonderMarks _marks;
    private readonly (string Name, Predicate<WonderMark> IsGiven, Action<WonderMark> Happens)[] _cases;

    private WonderWords(IPlayStage stage)
    {
        _stage = stage;
        _hand = new(stage);
        _marks = new(World);
        _cases =
        [
            ("with empty arms", static _ => true, static _ => { }),
            ("with something else in his arms", static _ => true, mark => _marks.Load(mark, isWanted: false, most: 1)),
            ("with full arms", static _ => true, mark => _marks.Load(mark, isWanted: false, most: int.MaxValue)),
            ("where no more fits in", static mark => mark.Store != null, mark => _marks.FillUp(mark, isWanted: true)),
            ("with something else where no more fits in", static mark => mark.Store != null, mark => _marks.FillUp(mark, isWanted: false)),
            ("where it is broken", static mark => mark.Repair != null, static mark => mark.Repair!.BreakDown()),
        ];
    }

    private World World => _stage.World;
    private Player Rider => World.Find<Player>()!;

    public static void Teach(PlayWords words) => words.Line("wonders", line =>
    {
        var seconds = line.Amount(0, "seconds without a word");
        var times = line.Count > 1 && line.Word(1, "coming") == "coming" ? (int)line.Amount(2, "how many times") : 0;
        var place = line.Count > 3 ? line.Word(3, "how the places begin") : "";
        line.EndsAfter(times > 0 ? 4 : 1);
        return stage => times > 0 ? new WonderStops(stage, line).Try(seconds, times, place) : new WonderWords(stage).Try(line, seconds);
    });

    private IEnumerable Try(PlayLine line, float seconds)
    {
        if (((IPlayer)Rider).IsInArea) throw line.Wrong("a start beside all marks", "him on one, where whatever he is given counts as brought");
        var home = Rider.Intent.Here;
        WonderMark[] marks = [.. _marks.OfPlaces()];
        var (tries, silent) = (0, 0);
        for (var round = 0; round < _cases.Length; round++)
            foreach (var (i, mark) in marks.Index())
            {
                var (name, isGiven, happens) = _cases[(i + round) % _cases.Length]; // nobody says the same thing twice in a row
                if (!isGiven(mark)) continue;
                foreach (var frame in _hand.Wait(Breath)) yield return frame;
                foreach (var frame in HearOut()) yield return frame;
                Rider.ClearHands();
                happens(mark);
                foreach (var frame in Steer()) yield return frame;
                RiderWords.Put(_stage, mark.Spot);
                var (free, isOnFoot) = (Rider.ItemHolder.FreeSize, Rider.Intent.IsOnFoot);
                var isAnswered = false;
                tries++;
                var isForCoins = false;
                for (var began = World.Clock.Time; World.Clock.Time - began < seconds + (isForCoins ? ForCoins : 0) && !isAnswered;)
                {
                    yield return null;
                    isForCoins |= Rider.Intent.HasErrand;
                    isAnswered = Rider.ItemHolder.FreeSize != free || World.Find<OwnWords>() is { IsSilent: false } || _marks.IsPlain(mark)
                        || Rider.Intent.IsOnFoot != isOnFoot; // he gets off to work
                }
                if (!isAnswered) silent++;
                if (!isAnswered) _stage.Print($"not a word at {mark.Name} {name}");
                RiderWords.Put(_stage, home);
            }
        Rider.ClearHands();
        _stage.Print($"{tries} stops, {silent} without a word");
        if (silent > 0) throw line.Wrong("an answer at every mark", $"none at {silent} of {tries}");
    }

    /// <summary>Whatever he has done before is over: he has gone on by himself.</summary>
    private IEnumerable Steer()
    {
        World.Input.Feed(new(InputKind.Stick, Vector2.UnitX));
        yield return null;
        World.Input.Feed(new(InputKind.Stick, default(Vector2)));
        foreach (var frame in _hand.Wait(LettingGo)) yield return frame;
    }

    /// <summary>Nobody says anything while a lesson or a card is open.</summary>
    private IEnumerable HearOut()
    {
        while (World.Find<OwnWords>() is not { IsSilent: true })
        {
            foreach (var frame in Answers.Find(_hand) ?? Array.Empty<object>()) yield return frame;
            yield return null;
        }
    }
}
