using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "calls TIMES": stops beside that many places of work and calls the horse. Whenever he waits for her there he wants to sit up, and whenever
/// he goes on to see her, and in nobody's way. Tells how long it takes him into the saddle, and where that is long.
/// </summary>
internal static class CallWords
{
    private const float Nearby = 1.5f, Apart = 5, GoesOn = 1.5f; // metres
    private const float Modesty = 0.99f, Least = 0.1f; // with so much of that after each try, down to there
    private const float Crowded = 0.05f, Cramped = 0.02f; // of all calls: there she has no room at his side, and none in the picture
    private const float Prompt = 3.4f, Slow = 4; // seconds from the call to the saddle, on average and once
    private const float Leaning = 0.4f, Settling = 1, Coming = 9, MakingRoom = 3, Enjoying = 20; // seconds: the last is for a treat that there is for her

    public static void Teach(PlayWords words) => words.Line("calls", line =>
    {
        var times = (int)line.Amount(0, "how many calls");
        line.EndsAfter(1);
        return stage => Call(stage, line, times);
    });

    private static IEnumerable Call(IPlayStage stage, PlayLine line, int times)
    {
        var world = stage.World;
        if (world.Find<RidingHorseActor>() == null) throw line.Wrong("a horse to call", "none in this scene");
        var chance = new Random(stage.World.Chance.Next());
        var hand = new Hand(stage);
        List<string> missed = [];
        var (waitedInVain, inTheWay, throughWalls) = (0, 0, 0);
        List<double> seated = []; // seconds
        for (var call = 1; call <= times; call++)
        {
            var spot = FindSpot(world, chance, line);
            RiderWords.Put(stage, spot);
            var ahead = Angles.Along(chance.Next(360), Apart);
            foreach (var frame in new Legs(stage).Head(spot + ahead, Leaning)) yield return frame; // now he often stands close to a bench or a fence
            foreach (var frame in hand.Wait(Settling)) yield return frame;
            spot = world.Find<Player>()!.Transform.Position;
            world.Container.Get<IMessagingClient>().Publish(new HorseCallRequestMessage());
            var calledAt = world.Clock.Time;
            yield return null;
            var waits = call % 2 == 0;
            if (!waits) RiderWords.Put(stage, world.Space.Ways.NearestFree(spot + Vector3.UnitX * GoesOn));
            yield return null;
            RiderWords.Put(stage, spot);
            var horse = world.Find<RidingHorseActor>()!;
            var isOnMark = world.Find<Player>()!.Intent.IsOnMark; // then she comes there, too
            string? stood = null;
            for (var end = world.Clock.RealTime + Coming; world.Clock.RealTime < end && !horse.RidingMoveController.IsMounted;)
            {
                if (!horse.IsMoving) stood = WhatLiesBelow(world, horse.Object) ?? WhatSheIsIn(world, horse.Object);
                yield return null;
            }
            if (waits && stood != null && !isOnMark)
            {
                stage.Print($"called to {spot.X:0.0} {spot.Z:0.0} she waits for him {stood}");
                inTheWay++;
            }
            if (horse.RidingMoveController.IsMounted)
            {
                while (horse.RidingMoveController is { IsMounted: true, IsEnabled: false }) yield return null;
                if (!world.Space.Ways.IsFree(horse.RidingMoveController.MountPoint.Position))
                {
                    throughWalls++;
                    stage.Print($"called to {spot.X:0.0} {spot.Z:0.0} he climbs on through something solid");
                }
                var took = world.Clock.Time - calledAt;
                seated.Add(took);
                if (took > Slow) stage.Print($"called to {spot.X:0.0} {spot.Z:0.0} he rides after {took:0.0} s");
                horse.RidingMoveController.Dismount();
                while (horse.RidingMoveController.IsMounted) yield return null;
                continue;
            }
            if (world.Find<CameraController>()!.IsLeaning) continue; // he has begun to work there: the picture is of that, and not of her
            if (waits)
            {
                stage.Print($"called to {spot.X:0.0} {spot.Z:0.0} she does not let him on");
                waitedInVain++;
            }
            if (FindTrouble(world, horse.Object) == null) continue;
            foreach (var frame in hand.Wait(MakingRoom)) yield return frame; // she may just step aside for a guest
            for (var end = world.Clock.RealTime + Enjoying; world.Clock.RealTime < end && (horse.IsVisiting || horse.IsMoving);) yield return null;
            if (FindTrouble(world, horse.Object) is not { } trouble) continue;
            missed.Add($"called to {spot.X:0.0} {spot.Z:0.0} she stands at {horse.Object.Position.X:0.0} {horse.Object.Position.Z:0.0}, {trouble}");
            stage.Print(missed[^1]);
        }
        var mean = seated.DefaultIfEmpty().Average();
        stage.Print($"called {times} times he rides after {mean:0.0} s");
        if (throughWalls > times * Crowded) throw line.Wrong("the rider climbing on where there is room", $"him in something solid {throughWalls} times");
        if (mean > Prompt) throw line.Wrong("the rider soon in the saddle", "him waiting for it");
        if (waitedInVain > times * Crowded) throw line.Wrong("the rider on his horse wherever he waits for her", $"{waitedInVain} times not");
        if (inTheWay > times * Cramped) throw line.Wrong("the horse beside marks and counters", $"{inTheWay} times on one or in one");
        if (missed.Count > times * Cramped) throw line.Wrong($"the horse well placed in the picture after {times} calls", $"{missed.Count} times not");
    }

    /// <summary>Beside a place of work, and not beside her.</summary>
    public static Vector3 FindSpot(World world, Random chance, PlayLine line)
    {
        var marks = world.All<GroundMark>().FindAll(static mark => mark.Sign != GroundSign.Around && mark.IsWorking);
        var (rider, horse) = (world.Find<Player>()!.Transform.Position, world.Find<RidingHorseActor>()!.Object.Position);
        for (var apart = Apart; marks.Count > 0 && apart > Least; apart *= Modesty) // early on there are few, and she may stand beside them all
        {
            var mark = marks[chance.Next(marks.Count)];
            var aside = new Vector3(chance.NextSingle() - 0.5f, 0, chance.NextSingle() - 0.5f) * 2 * Nearby;
            var spot = world.Space.Ways.NearestFree(mark.Object.Position + aside);
            if (world.Space.Ways.IsReachable(rider, spot) && Vector3.Distance(spot, horse) > apart) return spot;
        }
        throw line.Wrong("a place of work that one can get to", "none in this scene");
    }

    private static string? FindTrouble(World world, SceneObject horse) => WhatHides(world, horse) ?? WhatLiesBelow(world, horse);

    /// <summary>Her head and her withers have to be seen.</summary>
    private static string? WhatHides(World world, SceneObject horse)
    {
        const float Head = 1, Breast = 0.8f, Edge = 0.03f; // metres, and a share of the picture
        var eye = world.Views.Camera!;
        foreach (var ahead in (float[])[0, Head])
        {
            var part = horse.Position + horse.Forward * ahead + Vector3.UnitY * Breast;
            if (eye.ToView(part) is not { X: > Edge and < 1 - Edge, Y: > Edge and < 1 - Edge, Z: > 0 }) return "out of the picture";
            if (world.Views.FindCover(eye.Object.Position, part) is { } cover) return $"behind {cover.Path}";
        }
        return null;
    }

    /// <summary>Some of a counter or the like.</summary>
    private static string? WhatSheIsIn(World world, SceneObject horse)
    {
        const float Belly = 0.8f, Half = 0.5f; // metres
        List<Collider> solid = [];
        world.Space.InBox(horse.Position + Vector3.UnitY * Belly, new(Half, Half, 3 * Half), horse.Yaw, solid, Layers.Solid);
        return solid.FirstOrDefault() is { } one ? $"in {one.Object.Path}" : null;
    }

    public static string? WhatLiesBelow(World world, SceneObject horse)
    {
        const float Elbow = 0.8f; // metres
        var below = world.Find<GroundMark>(mark => mark.IsWorking && mark.Sign != GroundSign.Around && IsOn(mark.Object, mark.Size))
            ?? world.Find<Plot>(plot => plot.IsWorking && !plot.IsRoom && (IsOn(plot.Object, plot.Size) || IsIn(plot)))
            ?? (Component?)world.Find<ActorSlot>(slot => Vector3.Distance(slot.Object.Position, horse.Position) < Elbow);
        return below == null ? null : $"on {below.Object.Path}";

        bool IsIn(Plot plot) => plot.IsNear(horse.ToWorld(Vector3.UnitZ), berth: 0) || plot.IsNear(horse.ToWorld(-Vector3.UnitZ), berth: 0);

        bool IsOn(SceneObject place, Vector2 size) => Vector3.Abs(place.ToLocal(horse.Position)) is var from && from.X < size.X / 2 && from.Z < size.Y / 2;
    }
}
