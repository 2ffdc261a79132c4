namespace GameCore.Gameplay.Breeding;

/// <param name="Rules">The first one also serves a foal whose record was lost.</param>
public sealed record GrowRulesPool(params IReadOnlyList<GrowRuleData> Rules)
{
    public GrowRuleData? GetRuleOrDefault(string? ruleID) => Rules.FirstOrDefault(rule => rule.UniqueID == ruleID);
}
