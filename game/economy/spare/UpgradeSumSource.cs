namespace GameCore.Gameplay.Building;

/// <summary>Hands the level of one place on to a sum.</summary>
internal sealed class UpgradeSumSource : Component, IUpgradableObject
{
    public required UpgradeSumWrapper Wrapper { get; init; }

    /// <summary>The last level that was reported.</summary>
    public int Level { get; private set; }

    public void RestoreUpgrade(int level)
    {
        Level = level;
        Wrapper.RestoreUpgrade();
    }

    public void Upgrade(int level)
    {
        Level = level;
        Wrapper.Upgrade();
    }
}
