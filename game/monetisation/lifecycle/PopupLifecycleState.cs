namespace GameCore.Gameplay.Advertisement.PopupLifecycle;

[StoredAs("GameCore.Gameplay.Advertisement.PopupLifecycle.PopupLifecycleState")]
public enum PopupLifecycleState
{
    /// <summary>Not yet shown in this round.</summary>
    Ready = 0,

    /// <summary>On offer, for a while.</summary>
    Active = 1,

    /// <summary>Withdrawn, for a while.</summary>
    Inactive = 2,
}
