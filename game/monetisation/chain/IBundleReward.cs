namespace GameCore.UI.Shop.Popups;

/// <summary>One gift of a row.</summary>
public interface IBundleReward
{
    SceneObject Object { get; }

    event Action<IBundleReward>? OnRewardClaimed;
}
