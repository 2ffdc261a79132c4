/*
 * Checks one mission on a stage that is brought to three states in turn: its start, then without
 * what it clears, then as the next mission finds it. Run has to keep that order, because ways are
 * searched through whatever the stage shows at that moment. The searches here all begin at the
 * scenery's start, and other checks of the same mission run in between.
 */
using Content.Art.Pieces;
using Content.Levels;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>Whether the rider can walk to everything that a mission wants of him, at the time when it runs, and to nothing that is still shut.</summary>
internal sealed class MissionWalk(Mission mission, Scenery scenery, SceneryStage stage, PlayersView sight, Faults faults)
{
    private const float Reach = 0.8f; // inside of an area, and nearer than any hedge is thick
    /// <summary>
    /// Three quarters of a terrace, so an end that is a whole terrace too high or too low is
    /// caught, while smaller differences pass.
    /// </summary>
    private const float OtherLevel = Terraces.Height * 0.75f;

    private readonly Way _way = new();
    private readonly string _file = $"{scenery.Name}.txt";

    private IEnumerable<Mark> Present => scenery.Marks.Where(mark => mark.During.Include(mission.Number));

    private IEnumerable<Thing> ToClear => scenery.Things.Where(thing => thing.Mission == mission);

    /// <summary>Where the mission itself takes him.</summary>
    private IEnumerable<Vector2> Spots =>
        scenery.Marks.Where(mark => mark.Missions.Contains(mission)).Select(mark => mark.At).Concat(ToClear.Select(thing => thing.At));

    public void Run()
    {
        stage.Show(mission.Number, isPopping: false);
        AtItsStart();
        new FlightSight(mission, scenery, stage, sight, faults).Run();
        foreach (var one in stage.ClearedIn(mission)) one.Active = false; // one after the other goes, and none is in the way for long
        Meanwhile();
        new PadSight(mission, scenery, sight, faults).Run();
        new AmongGuests(mission, scenery, faults).Run();
        new RidesToPads(mission, scenery, stage, faults).Run();
        // What comes or goes with the end of this mission shows only under the next number.
        stage.Show(mission.Number + 1, isPopping: false);
        Afterwards();
    }

    private void AtItsStart()
    {
        foreach (var mark in Present)
            if (mark.Kind == MarkKind.Shut && CanWalkTo(mark.At)) faults.Add(mark.Where, $"one gets past {mark.Place.Name}", mission.Name);
        foreach (var thing in ToClear)
            if (mission.Look != "" && thing.Piece != mission.Look)
                faults.Add(_file, $"the {thing.Piece} at {thing.X:0.0} {thing.Z:0.0} counts in {mission.Name}, whose picture is a {mission.Look}");
        // Where no way is found this stays silent. Meanwhile reports such a thing, since Spots
        // contains it too.
        foreach (var thing in ToClear)
            if (EndOfWayTo(thing.Position) is { } end && MathF.Abs(end.Y - thing.Y) > OtherLevel)
                faults.Add(_file, $"the way to the {thing.Piece} at {thing.X:0.0} {thing.Z:0.0} ends on another level");
        new DeadEnds(mission, scenery, stage, faults).Run();
        new GuideWalk(mission, scenery, stage, faults).Run();
    }

    private void Meanwhile()
    {
        var isAnywhere = mission.Kind == MissionKind.CollectResource; // coins count wherever they are picked up
        if (!isAnywhere && !Spots.Any()) faults.Add(_file, $"{mission.Name} has no spot");
        var finds = PickupsPart.Spots(scenery).Where(find => find.During.Include(mission.Number));
        // Marks with an After of 0 are left out here, and are tried only if the mission itself
        // names them.
        var inUse = Present.Where(static mark => mark.IsPainted && mark.IsUsed && mark.During.After > 0);
        foreach (var spot in Spots.Concat(finds.Concat(inUse).Select(static mark => mark.At)))
            if (!CanWalkTo(spot)) faults.Add(_file, $"nobody can walk to {spot.X:0.0} {spot.Y:0.0}", mission.Name);
        // Taken from all marks and not from Present, so a door counts even if it does not belong
        // to this mission's time.
        foreach (var door in scenery.Marks.Where(static mark => mark is { Kind.IsEntrance: true, What: nameof(LevelEnum.Ranch) }))
            if (!CanWalkTo(door.At)) faults.Add(door.Where, $"nobody can go home", mission.Name);
    }

    private void Afterwards()
    {
        // A way that ends within FarthestHop of the spot is enough now, instead of Reach.
        foreach (var spot in Spots)
            if (!CanWalkTo(spot, StepsOut.FarthestHop)) faults.Add(_file, $"who ends {mission.Name} at {spot.X:0.0} {spot.Y:0.0} is shut in");
    }

    /// <summary>
    /// A way that is found may still end short of its goal, so its last corner decides. Height is
    /// left out of the distance, which is why the goal can have 0: with the usual reach an end 0.5
    /// metres from the spot passes, and one at 1 metre fails.
    /// </summary>
    private bool CanWalkTo(Vector2 spot, float reach = Reach) =>
        EndOfWayTo(new(spot.X, 0, spot.Y)) is { } end && Vector2.Distance(Flattening.Flat(end), spot) <= reach;

    /// <summary>
    /// The corner is read at once, because the next search uses the same Way.
    /// </summary>
    private Vector3? EndOfWayTo(Vector3 goal) => stage.World.Space.Ways.Find(scenery.StartPosition, goal, _way) ? _way.Corners[^1] : null;
}
