/*
 * Checks mission prices, place earnings, player levels and the stars that missions bring, and adds
 * a fault for what breaks a rule. Prices are made from a container of its own that is disposed at
 * the end, so no running game is needed. Missions are read in table order, on which the count of
 * those without a star depends.
 */
using Content.Economy;
using Content.Sounds;
using Content.Tables;

namespace Content.Checks;

/// <summary>What could be wrong with prices and earnings.</summary>
internal static class EconomyChecks
{
    private const int Patience = 7; // missions without a star: a bar that stands still for longer looks broken

    public static void Run(Faults faults)
    {
        using var nothing = new Container("check");
        nothing.BindExisting(new GameSounds(new SoundBank()));
        var prices = new Prices(Currencies.Make(nothing));
        foreach (var mission in MissionTable.All.Where(mission => mission.IsPayment))
        {
            foreach (var (currency, cost) in prices[mission].Resources)
            {
                if (cost <= 0 || currency.ResourceItem == null) faults.Add(mission.Line.Where, $"{cost} {currency} cannot be paid");
                if ($"{cost:price}" != $"{cost:short}") faults.Add(mission.Line.Where, $"{cost} {currency} are less than the {cost:price} on the tag");
            }
            var opensByItself = mission is { Scene: LevelEnum.Stables, Opener: null };
            // Without an opener the comparison with null is false, so that is a fault too, as is
            // an opener with the same number.
            if (!opensByItself && !(mission.Opener?.Number < mission.Number)) faults.Add(mission.Line.Where, "its price does not appear in time");
        }
        PriceLedger.Check(faults);
        // Equal neighbours pass: 5, 5, 8 is fine, 5, 8, 7 is not.
        foreach (var place in PlaceRow.Earning)
            if (!place.Coins.SequenceEqual(place.Coins.Order())) faults.Add(place.Line.Where, "earns less at a higher level");
        var levels = PlayerLevels.All.Levels;
        for (var i = 1; i < levels.Count; i++)
            if (levels[i].Level != levels[i - 1].Level + 1 || levels[i].MaxStars <= levels[i - 1].MaxStars)
                faults.Add("levels.tsv", $"level {levels[i].Level} does not follow the one before");
        var still = 0;
        foreach (var mission in MissionTable.All)
        {
            still = mission.Stars > 0 ? 0 : still + 1;
            // Testing for equality gives one fault for each such row of missions, at its eighth,
            // however long it goes on.
            if (still == Patience + 1) faults.Add(mission.Line.Where, $"more than {Patience} missions in a row bring no star");
        }
    }
}
