namespace GameCore.Gameplay.Building;

/// <summary>Follows the level of a place and takes its premium form.</summary>
internal interface IPremiumUpgradableObject : IUpgradableObject
{
    /// <summary>At the start of a scene: without effects.</summary>
    void RestorePremiumUpgrade();

    void PremiumUpgrade();
}
