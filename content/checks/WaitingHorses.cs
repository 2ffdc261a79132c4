using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>
/// Nobody has to stand in a guest's horse to pay, fetch or bring something: whichever way his own looks on a mark, there is room for both. Prices
/// count for as long as they lie there. Nor does a buyer's horse stand where something is still to be cleared.
/// </summary>
internal static class WaitingHorses
{
    private const float Room = 1.7f; // metres from a mark: the length of a horse's neck, and half a horse

    public static void Look(Scenery scenery, LevelEnum scene, Faults faults)
    {
        foreach (var horse in scenery.Things)
            if (horse.Piece == SceneryStage.Horse && PlaceRow.Find(scene, horse.Place?.Name ?? "") != null) LookAround(horse, scenery, faults);
        foreach (var horse in WaitingHorse.In(scenery, scene))
        {
            var where = FormattableString.Invariant($"{horse.Spot.X:0.0} {horse.Spot.Z:0.0}");
            foreach (var mark in scenery.Marks)
                if (mark.IsPainted && mark.During.Until > horse.Since && !horse.IsServedFrom(mark) && Segments.Distance(horse.Tail, horse.Nose, mark.At) < Room)
                    faults.Add(mark.Where, $"who stops there on horseback stands in the horse that waits for {horse.Place} at {where}");
        }
    }

    private static void LookAround(Thing horse, Scenery scenery, Faults faults)
    {
        const float Beside = 2.4f; // metres: the rider's horse stands between them
        var (tail, nose) = HorseQueueCheck.Outline(horse.Position, Angles.Along(horse.Yaw));
        if (scenery.Things.Find(IsInReach) is { } heap)
            faults.Add($"{scenery.Name}.txt", $"the horse at {horse.Place!.Name} waits where {heap.Mission!.Name} is to be cleared");

        bool IsInReach(Thing thing) => thing.Mission != null && thing.During.Until > horse.During.After && Segments.Distance(tail, nose, thing.At) < Beside;
    }
}
