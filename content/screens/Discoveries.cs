using Content.Art;
using Content.Scenes;
using Content.Tables;

namespace Content.Screens;

/// <summary>What the player can clear from each level on and could not before, photographed one by one.</summary>
internal static class Discoveries
{
    public static BreakableItemRegistry Make(Container game) => new(level =>
    {
        using var studio = game.Get<World>().OpenStudio();
        var pieces = game.Get<Studio>().Kit.Pieces;
        return [.. HeapLevels.OpenedAt(level).DistinctBy(static look => BreakableTable.All[look].Name).Select(look => new BreakableItemData
        {
            Name = look,
            Title = BreakableTable.All[look].Name,
            Level = level,
            Health = BreakableTable.All[look].Blows * ToolTable.BlowAt(level),
            DestructionSequenceData = new([new(pieces[look], 0, 100)]),
            Icon = Photograph.Of(look, pieces[look], studio),
        })];
    });
}
