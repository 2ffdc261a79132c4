using Content.Art;
using Content.Scenes;
using Content.Tables;

namespace Content.Screens;

/// <summary>What each level lets the player break and no level before did, photographed one by one.</summary>
internal static class Discoveries
{
    public static BreakableItemRegistry Make(Container game) => new(level =>
    {
        using var studio = game.Get<World>().OpenStudio();
        var pieces = game.Get<Studio>().Kit.Pieces;
        var looks = MissionTable.All.Where(static mission => mission.FromLevel > 0).SelectMany(LooksOf).Distinct()
            .Where(look => BreakableTable.All[look].Level == level);
        return [.. looks.Where(pieces.Has).Select(look => new BreakableItemData
        {
            Name = look,
            Title = char.ToUpperInvariant(look[0]) + look[1..].Replace('_', ' '),
            Level = level,
            Health = BreakableTable.All[look].Blows * ToolTable.BlowAt(level),
            DestructionSequenceData = new([new(pieces[look], 0, 100)]),
            Icon = Photograph.Of(look, pieces[look], studio),
        })];
    });

    private static IEnumerable<string> LooksOf(Mission mission) =>
        mission.Kind == MissionKind.SpendArea ? OnPrice(mission) : mission.Look != "" ? [mission.Look] : [];

    /// <summary>What lies on the spot of a price has to go before it, and stands in the plan alone.</summary>
    private static IEnumerable<string> OnPrice(Mission mission) =>
        SceneryFile.Read(SceneryFile.NameOf(mission.Scene)).Things.Where(thing => thing.Mission == mission).Select(static thing => thing.Piece)
            .Where(BreakableTable.All.ContainsKey);
}
