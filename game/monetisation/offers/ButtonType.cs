namespace GameCore.Gameplay.Advertisement;

/// <summary>What a press of a reward button costs.</summary>
public enum ButtonType
{
    Get = 0,

    /// <summary>A skip token if the player has one, otherwise a rewarded video.</summary>
    RV = 1,

    Gem = 2,

    /// <summary>Nothing; the offer is not taken.</summary>
    Continue = 3,

    /// <summary>A purchase in the store.</summary>
    Payment = 4,
}
