using Content.Art;
using Content.Tables;

namespace Content.Screens;

/// <summary>
/// What each level lets the player break, photographed one by one: first what no level before did, then what only lies elsewhere. What
/// mostly takes a later level is left out where there is anything else.
/// </summary>
internal static class Discoveries
{
    public static BreakableItemRegistry Make(Container game) => new(level =>
    {
        using var studio = game.Get<World>().OpenStudio();
        var pieces = game.Get<Studio>().Kit.Pieces;
        var looks = LooksAt(level).OrderBy(look => LooksBefore(level).Contains(look)).Where(pieces.Has).ToArray();
        var easy = looks.Where(look => GivesWay(look, level)).ToArray();
        return [.. (easy.Length > 0 ? easy : looks).Select(look => new BreakableItemData
        {
            Name = look,
            Title = char.ToUpperInvariant(look[0]) + look[1..].Replace('_', ' '),
            Level = level,
            Health = BreakableTable.All[look].Blows * ToolTable.BlowAt(level),
            DestructionSequenceData = new([new(pieces[look], 0, 100)]),
            Icon = Photograph.Of(look, pieces[look], studio),
        })];
    });

    private static IEnumerable<string> LooksAt(int level) => LooksOf(mission => mission.ToolLevel == level);

    private static IEnumerable<string> LooksBefore(int level) => LooksOf(mission => mission.ToolLevel < level);

    /// <summary>In at least half of the places where it lies.</summary>
    private static bool GivesWay(string look, int level)
    {
        var places = MissionTable.All.Where(mission => mission.Look == look).ToArray();
        return 2 * places.Count(place => place.ToolLevel <= level) >= places.Length;
    }

    private static IEnumerable<string> LooksOf(Func<Mission, bool> which) =>
        MissionTable.All.Where(mission => mission.Look != "" && which(mission)).Select(static mission => mission.Look).Distinct();
}
