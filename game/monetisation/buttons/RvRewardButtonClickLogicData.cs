namespace GameCore.Gameplay.Advertisement;

public sealed class RvRewardButtonClickLogicData : IRewardButtonClickLogicData
{
    /// <summary>Seen while a click would cost a video.</summary>
    public SceneObject? VideoLook { get; init; }

    /// <summary>Seen while a skip token would pay for it.</summary>
    public SceneObject? TokenLook { get; init; }
}
