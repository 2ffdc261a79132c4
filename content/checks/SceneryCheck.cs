using Content.Art;
using Content.Art.Pieces;
using Content.Horses;
using Content.Levels;
using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>The plans of the played scenes: their pieces, rides and finds, and the rider's ways in each mission.</summary>
public static class SceneryCheck
{
    private const float Hem = 0.5f; // as near to the bounds as one gets where nothing stands on them
    private const float PadSize = 1.7f;
    private const float RoomOfCoins = 1.5f; // from their middle to that of a pad
    private const float AxeRoom = 3; // half an area, the rider's reach, and half a thing
    private const float LeastRoom = 1.8f; // for the crowded ranch: the pad and the thing, with a spot between them from which even full arms hit
    private const float RoomToCarry = 5;
    private const float FirstStep = 2.2f; // from where something was paid or cleared to outside of the next pad
    private const float HorseReach = 1.4f; // from its middle to the end of its tail
    private const float RailHeight = 0.5f;

    public static void Run(Faults faults)
    {
        var log = new Log();
        var kit = new Kit(new(MakingCache.SharedFolder, log));
        var pieces = kit.Pieces;
        HurtLooks.Check(pieces, faults);
        TwinFaces.Check(pieces, faults);
        TrueShapes.Check(pieces, faults);
        foreach (var scene in PlayedScene.All)
        {
            if (!HasAllPieces(SceneryFile.Read(scene.File), pieces, faults)) continue;
            var country = new Countryside(scene.File, kit);
            new LeafSight(country.Scenery, pieces, faults).Run();
            new FootSight(country.Scenery, pieces, faults).Run();
            RideChecks.Run(country.Scenery, scene.Level, pieces, faults);
            RoundsCheck.Look(country.Scenery, faults);
            OfferChecks.LookAtFinds(country.Scenery, faults);
            KeepsPadsApart(country.Scenery, faults);
            KeepsAxeFromGoods(country.Scenery, scene.Level == LevelEnum.Garden ? AxeRoom : LeastRoom, faults);
            KeepsCarriersSafe(country.Scenery, faults);
            KeepsCansAway(country.Scenery, scene.Level, faults);
            LeavesFirstStep(country.Scenery, faults);
            LeavesNothingBare(country.Scenery, faults);
            LookAlikes.Check(country.Scenery, scene.Level, faults);
            KeepsHandlesOffHorses(country.Scenery, pieces, faults);
            using var world = new World(new Container("check"), log);
            var stage = country.Build(world.Lasting, static _ => false);
            var sight = new PlayersView(country, stage);
            var rides = new RoughRides(country.Scenery, stage, pieces);
            foreach (var mission in MissionTable.All.Where(mission => mission.Scene == scene.Level))
            {
                new MissionWalk(mission, country.Scenery, stage, sight, faults).Run();
                stage.Show(mission.Number, isPopping: false);
                rides.RideTo(mission);
            }
            rides.Tell(faults);
            HasNoUnseenWalls(country.Scenery, stage, faults);
            GivesHorsesRoom(country.Scenery, stage, faults);
            new HelperRoom(country.Scenery, scene.Level, stage, faults).Run();
            new CoinSight(country.Scenery, stage, sight, faults).Run();
            new CloseUpSight(country.Scenery, stage, kit, faults).Run();
        }
    }

    private static bool HasAllPieces(Scenery scenery, PieceArt pieces, Faults faults)
    {
        var unknown = scenery.Mentions.Where(mention => !pieces.Has(mention.Key) && !SceneryStage.Figures.Contains(mention.Key)).ToArray();
        foreach (var (piece, where) in unknown) faults.Add(where, $"there is no piece \"{piece}\"");
        return unknown.Length == 0;
    }

    /// <summary>Whoever stands between two pads that touch would pay and hand over at once.</summary>
    private static void KeepsPadsApart(Scenery scenery, Faults faults)
    {
        var pads = scenery.Marks.Where(static mark => mark.IsPainted).ToArray();
        foreach (var (index, one) in pads.Index())
            foreach (var other in pads.AsSpan(index + 1))
                if (AreThereTogether(one.During, other.During) && Touch(one.At - other.At))
                    faults.Add(one.Where, $"the pad touches that of {other.Place.Name}, {Vector2.Distance(one.At, other.At):0.0} m away");
        foreach (var coins in CoinSpots.In(scenery))
            if (Array.Find(pads, pad => IsPriceUnder(coins, pad)) is { } pad)
                faults.Add(pad.Where, $"the coins of {coins.Place.Name} lie on this price");

        static bool AreThereTogether(During one, During other) => one.Until > other.After && other.Until > one.After;

        static bool Touch(Vector2 way, float size = PadSize) => MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Y)) < size;

        static bool IsPriceUnder(CoinSpot coins, Mark pad) => pad.Kind == MarkKind.Pay
            && pad.During.Until > coins.Since && Touch(pad.At - new Vector2(coins.At.X, coins.At.Z), RoomOfCoins);
    }

    /// <summary>Who has handed something over and stays there begins to swing at what he can reach. That looks odd where he fetches, brings or works.</summary>
    private static void KeepsAxeFromGoods(Scenery scenery, float room, Faults faults)
    {
        foreach (var mark in scenery.Marks.Where(static mark => mark.IsPainted && mark.IsUsed))
            if (scenery.Things.Find(thing => IsInTheWay(thing, mark)) is { } thing)
                faults.Add(mark.Where, $"the {thing.Piece} at {thing.X:0.0} {thing.Z:0.0} is within reach of the axe");

        bool IsInTheWay(Thing thing, Mark mark) => thing.Mission != null && Vector2.Distance(thing.At, mark.At) < room
            && thing.During.Until > mark.During.After && mark.During.Until > thing.During.After;
    }

    /// <summary>Where a mission has the rider carry something, nothing stands near for which his axe is strong enough by then.</summary>
    private static void KeepsCarriersSafe(Scenery scenery, Faults faults)
    {
        foreach (var mark in scenery.Marks)
            foreach (var mission in mark.Missions.Where(static mission => mission.Kind is MissionKind.TakeItems or MissionKind.BringItems))
                foreach (var thing in scenery.Things.Where(thing => IsTempting(thing, mission) && Vector2.Distance(thing.At, mark.At) < RoomToCarry))
                    faults.Add(mark.Where, $"the {thing.Piece} of {thing.Mission} stands too near to where one carries in {mission}");

        static bool IsTempting(Thing thing, Mission mission) =>
            thing.Mission != null && thing.During.Include(mission.Number) && thing.Mission.FromLevel <= LevelAt(mission);

        static int LevelAt(Mission mission) => MissionTable.All[..(mission.Number + 1)].Max(static one => one.FromLevel);
    }

    /// <summary>Whoever stops somewhere with a load does not stand before a can, too.</summary>
    private static void KeepsCansAway(Scenery scenery, LevelEnum level, Faults faults)
    {
        const float AHorse = 2.6f; // metres
        var marks = scenery.Marks.Where(static mark => mark.IsPainted && mark.IsUsed).ToLookup(IsCan);
        foreach (var can in marks[true])
            if (marks[false].FirstOrDefault(mark => Vector2.Distance(mark.At, can.At) < AHorse) is { } other)
                faults.Add(can.Where, $"who stops at {other.Place.Name} with a load loses it to the can");

        bool IsCan(Mark mark) => PlaceRow.Find(level, mark.Place.Name)?.Kind == PlaceKind.Trash;
    }

    /// <summary>What opens under the rider's feet is used up before the player has read what it is for.</summary>
    private static void LeavesFirstStep(Scenery scenery, Faults faults)
    {
        foreach (var pad in scenery.Marks.Where(static mark => mark.IsPainted && mark.IsUsed))
            foreach (var mission in pad.Missions.Where(static mission => mission is { Number: > 1, Kind: not MissionKind.TakeUpResource })) // that is shown
            {
                var before = MissionTable.All[mission.Number - 2];
                if (before.Kind is not (MissionKind.SpendArea or MissionKind.BreakItems)) continue;
                var paid = scenery.Marks.Where(mark => mark.Missions.Contains(before)).Select(static mark => mark.At);
                var cleared = scenery.Things.Where(thing => thing.Mission == before).Select(static thing => thing.At);
                if (paid.Concat(cleared).Any(spot => Vector2.Distance(spot, pad.At) < FirstStep))
                    faults.Add(pad.Where, $"who has done {before} stands already where {mission} begins");
            }
    }

    /// <summary>Work is seen to have been worth it: where the land has not slept, and so cannot wake, something else comes up.</summary>
    private static void LeavesNothingBare(Scenery scenery, Faults faults)
    {
        if (scenery.Sleeps) return;
        foreach (var cleared in scenery.Things.Select(static thing => thing.Mission).OfType<Mission>().Distinct())
            if (!scenery.Things.Exists(thing => thing.During.After == cleared.Number))
                faults.Add($"{scenery.Name}.txt", $"nothing comes up where {cleared} has cleared the ground");
    }

    /// <summary>Whoever pumps from the saddle stands so far from the pump that its handle does not swing through his horse.</summary>
    private static void KeepsHandlesOffHorses(Scenery scenery, PieceArt pieces, Faults faults)
    {
        const float HalfHorse = 0.5f; // metres: from her spine to her flank, and some air
        foreach (var pump in scenery.Things.Where(static thing => thing.Piece == "pump"))
            foreach (var mark in scenery.Marks.Where(mark => mark.Kind == MarkKind.Stand && mark.Place == pump.Place))
                if (Vector2.Distance(mark.At, pump.At) < pieces["pump_handle"].High.X + HalfHorse)
                    faults.Add(mark.Where, "the pump's handle swings through the horse of whoever works it from the saddle");
    }

    /// <summary>Once all is open, the rider still meets something that he can see before he meets the bounds.</summary>
    private static void HasNoUnseenWalls(Scenery scenery, SceneryStage stage, Faults faults)
    {
        stage.Show(static _ => true, isPopping: false);
        var ways = stage.World.Space.Ways;
        var low = scenery.Low + new Vector2(Hem);
        var high = scenery.High - new Vector2(Hem);
        Vector2[] corners = [low, new(high.X, low.Y), high, new(low.X, high.Y), low];
        foreach (var (from, to) in corners.Zip(corners[1..]))
        {
            var steps = (int)Vector2.Distance(from, to);
            var open = Enumerable.Range(0, steps).Select(step => Vector2.Lerp(from, to, (float)step / steps)).Where(IsOpen).ToArray();
            if (open is [var first, ..] and [.., var last])
                faults.Add($"{scenery.Name}.txt", $"only the bounds stop the rider between {first.X:0} {first.Y:0} and {last.X:0} {last.Y:0}");
        }

        bool IsOpen(Vector2 at) =>
            ways.IsFree(new(at.X, 0, at.Y)) && ways.IsReachable(scenery.StartPosition, new(at.X, 0, at.Y)) && !IsExit(at) && !IsFord(at);

        bool IsFord(Vector2 at) => stage.World.Space.IsWater(new(at.X, 0, at.Y)); // he wades on, and says on the far bank why he turns back

        bool IsExit(Vector2 at) => scenery.Marks.Any(mark => mark.Kind == MarkKind.Exit && IsOnRoad(Vector2.Abs(mark.At - at)));

        static bool IsOnRoad(Vector2 aside) => MathF.Max(aside.X, aside.Y) < Passages.RoadWidth / 2;
    }

    /// <summary>A horse at home whose rump is in a fence looks as if it had got stuck on the way.</summary>
    private static void GivesHorsesRoom(Scenery scenery, SceneryStage stage, Faults faults)
    {
        stage.Show(static _ => true, isPopping: false);
        foreach (var horse in scenery.Things.Where(IsAtHome))
            if (IsHemmedIn(horse)) faults.Add($"{scenery.Name}.txt", $"the horse at {horse.X:0.0} {horse.Z:0.0} stands too near to a wall or a fence");

        bool IsAtHome(Thing thing) => thing.Piece == SceneryStage.Horse
            && (thing.Place?.Name == FoundHorses.Pasture
                || MissionTable.All.Any(mission => mission.Number == thing.During.After && mission.Gives(GiftKind.Horse) != null))
            && !scenery.Things.Exists(hidden => hidden.Piece == SceneryStage.HiddenHorse && hidden.At == thing.At); // a box is no wider

        bool IsHemmedIn(Thing horse)
        {
            foreach (var way in RestingPlaces.Directions(horse.Yaw))
                if (stage.World.Space.Ray(horse.Position + Vector3.UnitY * RailHeight, way, HorseReach, out _, Layers.Solid)) return true;
            return false;
        }
    }
}
