/*
 * Multipliers of one scope, either a scene or everywhere, split into a part for all businesses and
 * parts for single ones.
 */
namespace GameModules.ResourceSpending;

[StoredAs("GameModules.ResourceSpending.SceneIncomeSaveData")]
internal sealed class SceneIncomeSaveData
{
    /// <summary>
    /// Holds only businesses for which something was bought; GetMultiplier counts a missing one as
    /// 0.
    /// </summary>
    public SerializableDictionary<BusinessType, BusinessIncomeSaveData> BusinessIncomes = new();
    public BusinessIncomeSaveData GlobalBusinessIncome = new();

    /// <summary>What holds for one business: its own part and the one for all.</summary>
    public float GetMultiplier(BusinessType business, CurrencyType currency) =>
        GlobalBusinessIncome.Multipliers.GetValueOrDefault(currency)
        + (BusinessIncomes.TryGetValue(business, out var own) ? own.Multipliers.GetValueOrDefault(currency) : 0);

    /// <summary>
    /// For writing only, since it adds an empty entry when there is none.
    /// </summary>
    public BusinessIncomeSaveData GetOrAdd(BusinessType business)
    {
        if (!BusinessIncomes.TryGetValue(business, out var own)) BusinessIncomes.Add(business, own = new());
        return own;
    }
}
