using Content.Tables;

namespace Content.Scenes;

/// <summary>From which level of the player on things can be cleared by whoever is not sent to them.</summary>
internal static class HeapLevels
{
    /// <summary>All that is cleared away in a scene, by the mission that asks for it. What none asks for grows back.</summary>
    public static IEnumerable<IGrouping<Mission?, Thing>> HeapsOf(Scenery scenery) =>
        scenery.Things.Where(BreakableStands.IsBreakable).GroupBy(static thing => thing.Mission);

    /// <summary>From then on he can clear all of a heap.</summary>
    public static int Of(IGrouping<Mission?, Thing> heap) => Math.Max(heap.Key?.FromLevel ?? 0, heap.Max(OfAxe));

    /// <summary>The axe is strong enough before the story has need of it.</summary>
    public static bool IsForLater(IGrouping<Mission?, Thing> heap) => Of(heap) > heap.Max(OfAxe);

    /// <summary>What of the story can be cleared from which level on, in its order.</summary>
    public static IEnumerable<(int Level, BreakableKind Kind)> FindOpenings() => MissionTable.All.Select(static mission => mission.Scene).Distinct()
        .SelectMany(static scene => HeapsOf(SceneryFile.Read(SceneryFile.NameOf(scene))))
        .Where(static heap => heap.Key != null)
        .OrderBy(static heap => heap.Key!.Number)
        .SelectMany(static heap => heap.Select(thing => (IsForLater(heap) ? Of(heap) : OfAxe(thing), BreakableTable.All[thing.Piece])));

    private static int OfAxe(Thing thing) => BreakableTable.All[thing.Piece].Level;
}
