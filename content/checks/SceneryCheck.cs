using Content.Art;
using Content.Art.Pieces;
using Content.Levels;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>Whether the rider can walk to everything that a mission wants of him, at the time when it runs, and to nothing that is still shut.</summary>
public static class SceneryCheck
{
    private const float Reach = 0.8f; // inside of an area, and nearer than any hedge is thick

    public static void Run(Faults faults)
    {
        var log = new Log();
        var pieces = new Kit(new(MakingCache.SharedFolder, log)).Pieces;
        foreach (var scene in PlayedScene.All)
        {
            if (!HasAllPieces(SceneryFile.Read(scene.File), pieces, faults)) continue;
            var country = new Countryside(scene.File, pieces);
            RideChecks.Run(country.Scenery, scene.Level, pieces, faults);
            OfferChecks.LookAtFinds(country.Scenery, faults);
            using var world = new World(new Container("check"), log);
            var stage = country.Build(world.Lasting, static _ => false);
            foreach (var mission in MissionTable.All)
                if (mission.Scene == scene.Level) Walk(mission, country.Scenery, stage, faults);
        }
    }

    private static bool HasAllPieces(Scenery scenery, PieceArt pieces, Faults faults)
    {
        var unknown = scenery.Mentions.Where(mention => !pieces.Has(mention.Key) && !SceneryStage.Figures.Contains(mention.Key)).ToArray();
        foreach (var (piece, where) in unknown) faults.Add(where, $"there is no piece \"{piece}\"");
        return unknown.Length == 0;
    }

    private static void Walk(Mission mission, Scenery scenery, SceneryStage stage, Faults faults)
    {
        stage.Show(mission.Number, isPopping: false);
        var (ways, way, start, file) = (stage.World.Space.Ways, new Way(), OnGround(scenery.Start), $"{scenery.Name}.txt");
        var present = scenery.Marks.FindAll(mark => mark.During.Include(mission.Number));
        foreach (var mark in present)
            if (mark.Kind == MarkKind.Shut && CanWalkTo(mark.At)) faults.Add(mark.Where, $"one gets past {mark.Place.Name} during {mission.Name}");

        foreach (var one in stage.ClearedIn(mission)) one.Active = false; // one after the other goes, and none is in the way for long
        var spots = scenery.Marks.Where(mark => mark.Missions.Contains(mission))
            .Select(mark => mark.At)
            .Concat(scenery.Things.Where(thing => thing.Mission == mission).Select(thing => thing.At))
            .ToArray();
        if (spots.Length == 0) faults.Add(file, $"{mission.Name} has no spot");
        var finds = PickupsPart.Spots(scenery).Where(find => find.During.Include(mission.Number));
        var inUse = present.Where(static mark => mark.IsPainted && mark.IsUsed && mark.During.After > 0);
        foreach (var spot in spots.Concat(finds.Concat(inUse).Select(static mark => mark.At)))
            if (!CanWalkTo(spot)) faults.Add(file, $"nobody can walk to {spot.X:0.0} {spot.Y:0.0} during {mission.Name}");
        foreach (var door in scenery.Marks.Where(static mark => mark is { Kind: MarkKind.Door, What: nameof(LevelEnum.Ranch) }))
            if (!CanWalkTo(door.At)) faults.Add(door.Where, $"nobody can go home during {mission.Name}");

        stage.Show(mission.Number + 1, isPopping: false);
        foreach (var spot in spots)
            if (!CanWalkTo(spot, StepsOut.FarthestHop)) faults.Add(file, $"who ends {mission.Name} at {spot.X:0.0} {spot.Y:0.0} is shut in");

        bool CanWalkTo(Vector2 spot, float reach = Reach) =>
            ways.Find(start, OnGround(spot), way) && Vector3.Distance(way.Corners[^1].WithY(0), OnGround(spot)) <= reach;
    }

    private static Vector3 OnGround(Vector2 at) => new(at.X, 0, at.Y);
}
