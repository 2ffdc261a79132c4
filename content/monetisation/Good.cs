using Content.Horses;
using Content.Interface;
using Content.Tables;

namespace Content.Monetisation;

/// <summary>
/// One of the things that a product brings: what it is called, how it looks, and the item that grants it. What only helps an older record has no words.
/// </summary>
internal sealed record Good(string Id, string Words, Icon Icon, Func<Container, PurchasableItemData> Item)
{
    /// <summary>As in "Gem 10", "Horse Comet" or "Foals".</summary>
    public static Good Read(string text, TableLine line) => text.Split(' ') switch
    {
        ["Gem", var amount] => Amount(CurrencyType.Gem, line.ToNumber(amount), "gem", Icon.Gem),
        ["SkipRv", var amount] => Amount(CurrencyType.SkipRv, line.ToNumber(amount), "skip token", Icon.SkipToken),
        ["Horse", var name] => Horse(name),
        ["RanchIncome", var percent] => RanchIncome(line.ToNumber(percent)),
        ["Foals"] => new("Foals", "", Icon.Breed, static _ => new PurchasableItemSkipBreedingData()),
        _ => throw line.Wrong($"\"{text}\" is nothing that can be sold"),
    };

    private static Good Amount(CurrencyType currency, int amount, string name, Icon icon)
    {
        var item = new PurchasableItemHardCurrencyData(new(currency, amount));
        return new($"{currency}", amount == 1 ? $"1 {name}" : $"{amount} {name}s", icon, _ => item);
    }

    private static Good Horse(string name) =>
        new("Horse", $"the horse {name}", Icon.Horse, game => new PurchasableItemHorseData(new(new(() => game.Get<NamedHorses>().Find(name)))));

    private static Good RanchIncome(int percent)
    {
        var multiplier = 1 + percent / 100f; // income is scaled by the sum of all multipliers, so the first one has to hold the whole
        var item = new PurchasableItemSceneIncomeMultiplierData(new(nameof(LevelEnum.Ranch), true, BusinessType.None, CurrencyType.Money, multiplier));
        return new("RanchIncome", $"{percent}% more coins on the ranch", Icon.Income, _ => item);
    }
}
