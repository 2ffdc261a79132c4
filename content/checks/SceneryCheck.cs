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
    private const float AxeRoom = 3; // half an area, the rider's reach, and half a thing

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
            if (scene.Level == LevelEnum.Garden) KeepsAxeFromGoods(country.Scenery, faults); // the ranch has no room for that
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

    /// <summary>Who stops beside something to clear drops his load for the axe. That must not happen where he fetches, brings or works.</summary>
    private static void KeepsAxeFromGoods(Scenery scenery, Faults faults)
    {
        foreach (var mark in scenery.Marks.Where(static mark => mark.IsPainted && mark.IsUsed))
            if (scenery.Things.Find(thing => IsInTheWay(thing, mark)) is { } thing)
                faults.Add(mark.Where, $"the {thing.Piece} at {thing.X:0.0} {thing.Z:0.0} is within reach of the axe");

        static bool IsInTheWay(Thing thing, Mark mark) => thing.Mission != null && Vector2.Distance(thing.At, mark.At) < AxeRoom
            && thing.During.Until > mark.During.After && mark.During.Until > thing.During.After;
    }

    private static void Walk(Mission mission, Scenery scenery, SceneryStage stage, Faults faults)
    {
        stage.Show(mission.Number, isPopping: false);
        var (ways, way, start, file) = (stage.World.Space.Ways, new Way(), scenery.StartPosition, $"{scenery.Name}.txt");
        var present = scenery.Marks.FindAll(mark => mark.During.Include(mission.Number));
        foreach (var mark in present)
            if (mark.Kind == MarkKind.Shut && CanWalkTo(mark.At)) faults.Add(mark.Where, $"one gets past {mark.Place.Name} during {mission.Name}");

        foreach (var thing in scenery.Things)
            if (thing.Mission == mission && IsApproachedOverWall(thing))
                faults.Add(file, $"the way to the {thing.Piece} at {thing.X:0.0} {thing.Z:0.0} ends on another level");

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

        bool IsApproachedOverWall(Thing thing) =>
            ways.Find(start, thing.Position, way) && MathF.Abs(way.Corners[^1].Y - thing.Y) > Terraces.Height * 0.75f;

        bool CanWalkTo(Vector2 spot, float reach = Reach) =>
            ways.Find(start, OnGround(spot), way) && Vector3.Distance(way.Corners[^1].WithY(0), OnGround(spot)) <= reach;
    }

    private static Vector3 OnGround(Vector2 at) => new(at.X, 0, at.Y);
}
