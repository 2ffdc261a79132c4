using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>Whether the player sees the coins that guests leave at a place, for as long as it stands.</summary>
internal sealed class CoinSight(Scenery scenery, SceneryStage stage, Sight sight, Faults faults)
{
    private const float MostHidden = 0.25f, Thickness = 0.1f, Around = 14; // metres

    private static float[] Rows => [-0.42f, 0, 0.42f];

    /// <summary>As seen from the middle of a pile.</summary>
    private static readonly Vector3[] Coins = [.. from x in Rows from z in Rows select new Vector3(x, Thickness, z)];

    public void Run()
    {
        foreach (var coins in CoinSpots.In(scenery))
            foreach (var mission in Changes(coins))
            {
                stage.Show(mission + 1, isPopping: false);
                var hiding = sight.WhatHides([.. Coins.Select(coin => coins.At + coin)], coins.At);
                if (hiding.Length <= Coins.Length * MostHidden) continue;
                var since = mission == 0 ? "from the start" : $"after {MissionTable.All[mission - 1]}";
                faults.Add($"{scenery.Name}.txt", $"the coins of {coins.Place.Name} are hidden {since}, most of them by the {Sight.Worst(hiding)}");
                break;
            }
    }

    /// <summary>The missions after which something else stands there, from the first coin on.</summary>
    private IEnumerable<int> Changes(CoinSpot coins)
    {
        var nearby = scenery.Things.Where(thing => Vector2.Distance(thing.At, coins.Place.At) < Around);
        return nearby.SelectMany(static thing => (int[])[thing.During.After, thing.During.Until]).Append(coins.Since)
            .Where(mission => mission >= coins.Since && mission <= MissionTable.All.Length).Distinct().Order();
    }
}
