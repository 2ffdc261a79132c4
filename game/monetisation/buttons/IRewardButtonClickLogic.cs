namespace GameCore.Gameplay.Advertisement;

/// <summary>Pays for the clicks of one button.</summary>
public interface IRewardButtonClickLogic
{
    void Initialize() { }

    /// <summary>The button is about to appear.</summary>
    void OnShow() { }

    void OnShowComplete() { }

    /// <summary>Answers once, perhaps in a later frame: whether the click is paid for.</summary>
    void HandleClick(Action<bool> complete);

    /// <summary>The player touched the button while it was blocked.</summary>
    void HandleCancel() { }

    void Destruct() { }
}
