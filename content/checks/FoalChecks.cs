using Content.Horses;
using Content.Tables;

namespace Content.Checks;

/// <summary>What could keep a foal from being born whole, or from growing up step by step.</summary>
internal static class FoalChecks
{
    public static void Run(Faults faults)
    {
        foreach (var rule in Foals.Growing.GrowRules.Rules)
            foreach (var stage in rule.MissingStages) faults.Add(rule.UniqueID, $"lacks the stage {stage}");
        foreach (var rarity in Enum.GetValues<Rarity>())
            if (HorseStats.Sets.GetRandomStat(rarity, new(0)) == null) faults.Add($"{rarity} foals", "have no stats to be born with");
        foreach (var mission in (string?[])[Foals.Breeding.TutorialObjective, Foals.Growing.TutorialObjective])
            if (!MissionTable.All.Any(one => one.Id == mission)) faults.Add("foals", $"are taught by {mission}, which is no mission");
    }
}
