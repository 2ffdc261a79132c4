using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "clears-beside-her TIMES": stops on horseback beside what the arrow shows him to clear, with his horse looking anywhere, and clears it. He strikes at
/// what is at her side, neither over her head nor over her tail.
/// </summary>
internal sealed class SideWords(IPlayStage stage, PlayLine line)
{
    private const float Nearest = 1.3f, Farthest = 2.3f; // metres from a piece
    private const float Nudge = 0.1f, Work = 7; // seconds
    private const float Side = 90, Reached = 50; // degrees from her head, and from there
    private const float Doubtful = 0.03f; // of the time: there may be no room

    private readonly HeapAhead _ahead = new(stage, line);
    private readonly Hand _hand = new(stage);
    private readonly Random _chance = new(stage.World.Chance.Next());
    private float _struck, _wrong; // seconds

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;
    private SceneObject Horse => World.Find<RidingHorseActor>()!.Object;

    public static void Teach(PlayWords words) => words.Line("clears-beside-her", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        line.EndsAfter(1);
        return stage => new SideWords(stage, line).Try(times);
    });

    private IEnumerable Try(int times)
    {
        for (var tries = 0; tries < times; tries++)
        {
            foreach (var frame in _ahead.Await()) yield return frame;
            if (_ahead.Heap is not { } heap) break; // he has cleared it
            heap.Restore();
            if (FindStart(heap) is not { } start) continue;
            var key = _chance.Next(8) * 45f;
            HoofWords.Put(World, start, key);
            HoofWords.Press(World, Angles.Along(key));
            foreach (var frame in _hand.Wait(Nudge)) yield return frame;
            HoofWords.Press(World, default);
            for (var end = World.Clock.Time + Work; World.Clock.Time < end && !heap.IsBroke;)
            {
                Watch();
                yield return null;
            }
        }
        if (_struck == 0) throw line.Wrong("him at work", "him idle");
        stage.Print($"of {_struck:0.0} seconds of blows {_wrong:0.0} went over her head or tail");
        if (_wrong > _struck * Doubtful) throw line.Wrong("her side to what he clears", "her head or her tail");
    }

    private void Watch()
    {
        if (Rider.Object.FindBelow<Animator>()?.Is(Cues.IsAttacking) != true) return;
        if (World.Find<BreakableItem>(static item => item.Highlighter is { IsMeant: true }) is not { } item) return;
        _struck += World.Clock.Delta;
        var aside = MathF.Abs(Angles.Between(Horse.Yaw, Angles.YawOf(item.Center.Position - Horse.Position)));
        if (MathF.Abs(aside - Side) > Reached) _wrong += World.Clock.Delta;
    }

    private Vector3? FindStart(BreakableGroup heap)
    {
        const int Tries = 400;
        for (var tries = 0; tries < Tries; tries++)
        {
            var piece = heap.Items[_chance.Next(heap.Items.Count)].Object.Position;
            var away = Nearest + (Farthest - Nearest) * _chance.NextSingle();
            var spot = piece + Angles.Along(_chance.NextSingle() * Angles.PerTurn) * away;
            if (World.Space.Ways.IsFree(spot) && World.Space.Ways.IsReachable(Horse.Position, spot)) return spot;
        }
        return null;
    }
}
