using Content.Tables;

namespace Content.Checks;

/// <summary>
/// The card of a new level names all that can be cleared from then on and could not be before, and nothing else. The heaps themselves are asked.
/// </summary>
internal sealed class LevelCardCheck
{
    private readonly HashSet<(int Level, BreakableKind Kind)> _heaps = [];

    /// <summary>In a scene whose player has cleared nothing yet, and has no level either.</summary>
    public void Note(World world)
    {
        foreach (var heap in world.All<BreakableGroup>())
        {
            if (heap.IsRestored) continue; // wood for later is no news
            foreach (var item in heap.Items) _heaps.Add((item.LevelToClear, BreakableTable.All[item.Data.Name]));
        }
    }

    public void Compare(Container game, Faults faults)
    {
        var cards = game.Get<BreakableItemRegistry>();
        foreach (var (level, _) in PlayerLevels.All.Levels)
        {
            string[] opened = [.. _heaps.Where(heap => heap.Level == level).Select(heap => Title(heap.Kind, level)).Distinct().Order()];
            string[] named = [.. cards[level].Select(static thing => thing.Title).Order()];
            var where = $"the card of level {level}";
            if (!opened.SequenceEqual(named)) faults.Add(where, $"names {Tell(named)}, and from then on one can clear {Tell(opened)}");
            if (level > 1 && named.Length > PreviewItemsViewUI.MaxPreviewItemsCount) faults.Add(where, $"has no room for {Tell(named)}");
        }
    }

    private string Title(BreakableKind kind, int level) =>
        _heaps.Any(heap => heap.Level < level && heap.Kind.Name == kind.Name) ? kind.NameAgain : kind.Name;

    private static string Tell(string[] names) => string.Join(", ", names);
}
