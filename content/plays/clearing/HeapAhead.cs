using System.Collections;

namespace Content.Plays;

/// <summary>What the arrow shows a rider to clear. Coins come first.</summary>
internal sealed class HeapAhead(IPlayStage stage, PlayLine line)
{
    private const float Looking = 20; // seconds

    private World World => stage.World;

    public BreakableGroup? Heap => HasHorse ? World.Find<Player>()!.Intent.Goal?.FindAbove<BreakableGroup>() : null;

    /// <summary>He may not have one yet, or a door has led him to where nobody rides.</summary>
    private bool HasHorse => World.Find<RidingHorseActor>() != null;

    /// <summary>He sits on his horse, and is sent to it if there is anything left.</summary>
    public IEnumerable Await()
    {
        foreach (var frame in new Calm(stage, line.Wrong).Reach()) yield return frame;
        if (!HasHorse) yield break;
        foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
        for (var end = World.Clock.Time + Looking; Heap == null && World.Clock.Time < end;)
        {
            if (World.Find<Player>()!.Intent.Goal is { } goal && goal.Has<IncomeHolder>(out _)) HoofWords.Put(World, goal.Position, 0);
            yield return null;
        }
    }
}
