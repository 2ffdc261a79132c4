namespace GameModules.ResourceSpending;

/// <summary>Follows the level of a place.</summary>
public interface IUpgradableObject
{
    /// <summary>At the start of a scene: without effects.</summary>
    void RestoreUpgrade(int level);

    /// <summary>The level has just been raised to this.</summary>
    void Upgrade(int level);
}
