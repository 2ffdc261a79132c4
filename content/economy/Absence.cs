using Content.Stables;
using Content.Tables;

namespace Content.Economy;

/// <summary>What places with a helper earn while nobody is there: enough for one to three purchases after a night.</summary>
internal static class Absence
{
    private const int MostGuests = 18;

    /// <summary>Horses reckon by themselves what they have earned, and how much of it their pile holds.</summary>
    private static readonly OfflineIncomeSettingsEntry Horses = new() { Id = "horses", OfflineMaxIncome = 1_000_000 };

    public static OfflineIncomeConfig Make() => new()
    {
        Settings = [.. PlaceRow.Earning.Select(Guests), Horses],
        SceneEntries =
        [
            .. PlaceRow.Earning.GroupBy(place => place.Scene).Select(scene => new OfflineIncomeSceneEntry($"{scene.Key}", [.. scene.Select(Pile)])),
            new(nameof(LevelEnum.Stables), [new(StablesPart.PileKey, Horses.Id, Horses.Id)]),
        ],
    };

    private static OfflineIncomeSettingsEntry Guests(PlaceRow place) =>
        new() { Id = place.Id, ServeInterval = 10, ServeCoefficient = 0.3f, OfflineMaxIncome = place.Coins[^1] * MostGuests };

    private static OfflineIncomeEntry Pile(PlaceRow place) => new(RecordKeys.Pile(place.Id), place.Id, place.Id);
}
