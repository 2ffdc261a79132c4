/*
 * Builds the registry that answers, for a level, with one entry for each name of breakable that
 * opens at exactly that level, with a photograph taken in a studio opened for that request.
 */
using Content.Art;
using Content.Scenes;
using Content.Tables;

namespace Content.Screens;

/// <summary>What the player can clear from each level on and could not before, photographed one by one.</summary>
internal static class Discoveries
{
    public static BreakableItemRegistry Make(Container game)
    {
        var openings = new Lazy<(int Level, BreakableKind Kind)[]>(static () => [.. HeapLevels.FindOpenings()]);
        return new(level =>
        {
            using var studio = game.Get<World>().OpenStudio();
            var pieces = game.Get<Studio>().Kit.Pieces;
            // Of a name that opens at levels 2 and 5, the entry for 2 is titled Name and the one
            // for 5 NameAgain.
            var known = openings.Value.Where(one => one.Level < level).Select(static one => one.Kind.Name).ToHashSet();
            var opened = openings.Value.Where(one => one.Level == level).Select(static one => one.Kind).DistinctBy(static kind => kind.Name);
            // The spread takes all photographs here, before the using closes the studio.
            return [.. opened.Select(kind => new BreakableItemData
            {
                Name = kind.Look,
                Title = known.Contains(kind.Name) ? kind.NameAgain : kind.Name,
                Level = level,
                Health = kind.Blows * ToolTable.BlowAt(level),
                DestructionSequenceData = new([new(pieces[kind.Look], 0, 100)]),
                Icon = Photograph.Of(kind.Look, pieces[kind.Look], studio),
            })];
        });
    }
}
