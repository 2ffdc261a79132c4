/*
 * Puts the rider at one random spot after another and checks where his horse comes to stand. Teach
 * reads the line and returns the run. Rest gives her time at each spot, then prints and counts
 * whatever FindTrouble holds against her place. It fails only after the last spot, so the printout
 * covers each bad one.
 */
using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "rests TIMES": stops beside that many places of work. The horse comes along by herself, and leaves marks, queues, flowers and the guests'
/// roads to others. No tree hides her.
/// </summary>
internal static class RestWords
{
    private const float Coming = 14, Wandering = 15; // seconds: the latter at most, if she goes somewhere else first
    private const float HalfRoad = 1.2f; // metres

    public static void Teach(PlayWords words) => words.Line("rests", line =>
    {
        // The cast drops a fraction: 2.9 means 2 places.
        var times = (int)line.Amount(0, "how many places");
        line.EndsAfter(1);
        return stage => Rest(stage, line, times);
    });

    private static IEnumerable Rest(IPlayStage stage, PlayLine line, int times)
    {
        var world = stage.World;
        var horse = world.Find<RidingHorseActor>() ?? throw line.Wrong("a horse that comes along", "none in this scene");
        var chance = new Random(world.Chance.Next());
        var hand = new Hand(stage);
        var missed = 0;
        for (var rest = 0; rest < times; rest++)
        {
            var spot = CallWords.FindSpot(world, chance, line);
            RiderWords.Put(stage, spot);
            foreach (var frame in hand.Wait(Coming)) yield return frame;
            // Ends at the first frame without trouble. If she is still on her way when the 15
            // seconds run out, that counts as a miss.
            for (var end = world.Clock.RealTime + Wandering; world.Clock.RealTime < end && FindTrouble(world, horse) != null;) yield return null;
            if (FindTrouble(world, horse) is not { } trouble) continue;
            missed++;
            var here = horse.Object.Position;
            stage.Print($"beside {spot.X:0.0} {spot.Z:0.0} she stands at {here.X:0.0} {here.Z:0.0}, {trouble}");
        }
        if (missed > 0) throw line.Wrong($"the horse in nobody's way at {times} places", $"{missed} times in one");
    }

    /// <summary>
    /// The first reason found wins. While she moves, the ground below her is not looked at, as she
    /// is not standing there yet.
    /// </summary>
    private static string? FindTrouble(World world, RidingHorseActor horse) =>
        horse.IsVisiting || horse.IsMoving ? "on her way" : CallWords.WhatLiesBelow(world, horse.Object) ?? FindRoad(world, horse.Object.Position)
        ?? (world.Find<CameraController>()!.IsCovered(horse.Object.Position) ? "where nobody sees her" : null);

    /// <summary>
    /// Measures to the nearest point of a road's line: 1.1 m off is still on it, 1.2 m is not.
    /// Closed roads and destinations are passed over.
    /// </summary>
    private static string? FindRoad(World world, Vector3 here)
    {
        foreach (var road in world.All<SplineRoad>())
            foreach (var to in road.Destinations)
                if (road.IsWorking && to.Place.IsWorking && Vector3.Distance(to.Spline.AtFraction(to.Spline.Nearest(here)), here) < HalfRoad)
                    return $"on the road to {to.Place.Object.Path}";
        return null;
    }
}
