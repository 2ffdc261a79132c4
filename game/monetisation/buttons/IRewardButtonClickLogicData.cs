namespace GameCore.Gameplay.Advertisement;

/// <summary>What one kind of click needs to know. Each kind has its own.</summary>
public interface IRewardButtonClickLogicData;
