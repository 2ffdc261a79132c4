using Content.Levels;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>
/// Whether the player sees the coins that guests leave at a place for as long as it stands, and gets at them from most sides; and whether he sees
/// from afar what he may find by the way.
/// </summary>
internal sealed class CoinSight(Scenery scenery, SceneryStage stage, PlayersView sight, Faults faults)
{
    private const float MostHidden = 0.25f, Thickness = 0.1f, Around = 14; // metres
    private const float Beside = 0.7f; // metres from the middle of a pile: there one stands who walks up to it
    private const int Sides = 16;

    private static float[] Rows => [-0.42f, 0, 0.42f];

    /// <summary>As seen from the middle of a pile.</summary>
    private static readonly Vector3[] Coins = [.. from x in Rows from z in Rows select new Vector3(x, Thickness, z)];

    /// <summary>As seen from what has been lost, up to the ring around it.</summary>
    private static readonly Vector3[] Find = [.. from x in Rows from y in Rows select new Vector3(x, 0.8f + y, 0)];

    public void Run()
    {
        foreach (var coins in CoinSpots.In(scenery)) Look($"the coins of {coins.Place.Name} are", coins, Coins, fromAfar: false);
        foreach (var find in PickupsPart.Spots(scenery)) Look($"{find.Place.Name} is", new(find.Place, find.Position, find.During.After), Find, fromAfar: true);
    }

    private void Look(string what, CoinSpot spot, Vector3[] points, bool fromAfar)
    {
        foreach (var mission in Changes(spot))
        {
            stage.Show(mission + 1, isPopping: false);
            Vector3[] all = [.. points.Select(point => spot.At + point)];
            var since = mission == 0 ? "from the start" : $"after {MissionTable.All[mission - 1]}";
            if (IsHidden(sight.WhatHides(all, spot.At, fromAfar: fromAfar), since) || IsHemmedIn(since)) break;
            if (scenery.Marks.Find(mark => mark.Kind == MarkKind.Stand && mark.Place == spot.Place && mark.During.Include(mission + 1)) is not { } work)
                continue;
            var eye = work.Position + CameraRig.FromRider;
            if (IsHidden(sight.WhatHides(all, spot.At, fromAfar: true, from: eye), $"from whoever works there {since}")) break;
        }

        bool IsHidden(View[] hiding, string since)
        {
            if (hiding.Length <= points.Length * MostHidden) return false;
            faults.Add($"{scenery.Name}.txt", $"{what} hidden {since}, most of it by the {PlayersView.Worst(hiding)}");
            return true;
        }

        bool IsHemmedIn(string since)
        {
            var shut = Enumerable.Range(0, Sides).Count(i => !stage.World.Space.Ways.IsFree(spot.At + Side(i) * Beside));
            if (shut <= Sides / 2) return false;
            faults.Add($"{scenery.Name}.txt", $"{what} against a wall or a fence {since}: who picks them up has to press into it");
            return true;
        }
    }

    private static Vector3 Side(int i) => Vector3.Transform(Vector3.UnitX, Angles.Turn(0, i * Angles.PerTurn / Sides, 0));

    /// <summary>The missions after which something else stands there, from the first coin on.</summary>
    private IEnumerable<int> Changes(CoinSpot coins)
    {
        var nearby = scenery.Things.Where(thing => Vector2.Distance(thing.At, coins.Place.At) < Around);
        return nearby.SelectMany(static thing => (int[])[thing.During.After, thing.During.Until]).Append(coins.Since)
            .Where(mission => mission >= coins.Since && mission <= MissionTable.All.Length).Distinct().Order();
    }
}
