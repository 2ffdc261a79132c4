namespace GameCore.Gameplay.Advertisement;

public sealed class RvRewardButtonClickLogicData : IRewardButtonClickLogicData
{
    /// <summary>Seen while a click would cost a video.</summary>
    public SceneObject? VideoLook { get; init; }

    /// <summary>Seen while a skip token would pay for it.</summary>
    public SceneObject? TokenLook { get; init; }

    /// <summary>Seen from when it has been paid for until the button appears anew.</summary>
    public SceneObject? PaidLook { get; init; }
}
