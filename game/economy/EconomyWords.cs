/// <summary>What plays may ask of the wallet and the player's level. Currencies are named as the game names them, in small letters.</summary>
public static class EconomyWords
{
    public static void Teach(PlayWords words)
    {
        foreach (var currency in Enum.GetValues<CurrencyType>())
            if (currency != CurrencyType.None)
                words.Value(currency.ToString().ToLowerInvariant(), stage => Find<IGameResourcesService>(stage)?.GetCount(currency).ToString());
        words.ValueOf("pile", (stage, place) => WorldText.Find(stage.World, place)?.FindBelow<IncomeHolder>()?.GetCurrentIncome().ToString());
        words.Value("level", stage => Find<IPlayerLevelService>(stage)?.GetLevel().ToString());
        words.Value("stars", stage => Find<IPlayerLevelService>(stage)?.GetStars().ToString());
    }

    /// <summary>There is nothing to ask before the first scene.</summary>
    private static T? Find<T>(IPlayStage stage) where T : class => stage.World.Scenes.Current == null ? null : stage.World.Container.Find<T>();
}
