using Content.Tables;

/// <summary>What places with a helper earn while nobody is there: enough for one to three purchases after a night.</summary>
internal static class Absence
{
    private const int MostGuests = 25;

    public static OfflineIncomeConfig Make() => new()
    {
        Settings = [.. PlaceRow.Earning.Select(place => new OfflineIncomeSettingsEntry
        {
            Id = place.Id, ServeInterval = 10, ServeCoefficient = 0.3f, OfflineMaxIncome = place.Coins[^1] * MostGuests,
        })],
        SceneEntries = [.. PlaceRow.Earning.GroupBy(place => place.Scene)
            .Select(scene => new OfflineIncomeSceneEntry($"{scene.Key}", [.. scene.Select(Pile)]))],
    };

    private static OfflineIncomeEntry Pile(PlaceRow place) => new(RecordKeys.Pile(place.Id), place.Id, place.Id);
}
