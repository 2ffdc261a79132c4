namespace GameModules.GameResources;

/// <summary>The numbers are stored and must stay.</summary>
[StoredAs("GameModules.GameResources.CurrencyType")]
public enum CurrencyType
{
    None = 0,
    Money = 1,
    Wood = 2,
    Plank = 3,

    /// <summary>The rare one, that offers and buttons ask for.</summary>
    Gem = 4,

    /// <summary>Takes the place of one rewarded video.</summary>
    SkipRv = 5,

    KeyBarn = 1000,
    OilCanister = 1001,
    Tools = 1002,
}
