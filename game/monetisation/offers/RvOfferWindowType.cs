namespace GameCore.Gameplay.Advertisement;

/// <summary>All offer popups. Names and numbers are stored and must stay.</summary>
public enum RvOfferWindowType
{
    Unknown = 0,
    Case = 1,
    BetterTool = 2,
    VipClient = 3,
    NoAdsPack = 4,
    Restore = 5,
    Plank = 6,
    RainbowHorse = 7,
    PonyManager = 8,
    VipPack = 9,
    PremiumAssistant = 10,
    PremiumBreeding = 11,
    Wood = 12,
    VipHorse = 13,
    StarterPack = 14,
    DailyHorse = 15,
    GemOffer = 16,
}
