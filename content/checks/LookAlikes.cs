using System.Text.RegularExpressions;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>
/// Whether a mission names the place of what is to be cleared away where things that look the same wait nearer to where the player comes from.
/// He would try those first, and hear that they can wait.
/// </summary>
internal static class LookAlikes
{
    private static readonly Regex Whereabouts = new(@"\b(at|before|behind|below|beside|by|from|in|of|off|on|under) (the|its|our|Grandma's)\b");

    public static void Check(Scenery scenery, LevelEnum scene, Faults faults)
    {
        foreach (var (before, mission) in MissionTable.All.Zip(MissionTable.All[1..]))
        {
            if (mission.Scene != scene || mission.Look == "" || Whereabouts.IsMatch(mission.Sentence)) continue;
            var alike = scenery.Things.FindAll(thing => thing.Piece == mission.Look && thing.Mission != null && thing.During.Include(mission.Number));
            var from = SpotsOf(before).ToArray();
            if (alike.MinBy(thing => from.Min(spot => Vector2.Distance(spot, thing.At))) is not { } nearest || nearest.Mission == mission) continue;
            var other = $"the {nearest.Piece} of {nearest.Mission}, which is nearer to where he comes from";
            faults.Add(mission.Line.Where, $"who reads \"{mission.Sentence}\" may go to {other}");
        }

        IEnumerable<Vector2> SpotsOf(Mission before) => scenery.Marks.Where(mark => mark.Missions.Contains(before) || IsWayInAfter(before, mark))
            .Select(static mark => mark.At)
            .Concat(scenery.Things.Where(thing => thing.Mission == before).Select(static thing => thing.At))
            .DefaultIfEmpty(scenery.Start);

        bool IsWayInAfter(Mission before, Mark mark) => before.Scene != scene && mark.Kind.IsEntrance && mark.What == before.Scene.ToString();
    }
}
