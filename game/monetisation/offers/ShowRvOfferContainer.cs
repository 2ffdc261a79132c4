namespace GameCore.Gameplay.Advertisement;

/// <summary>A request for an offer popup, with all that the window needs to know.</summary>
public class ShowRvOfferContainer
{
    /// <summary>The window puts its own name here when it takes the request.</summary>
    public string PlacementName { get; set; } = "";

    public string WindowName { get; set; } = "";
    public string RewardText { get; set; } = "";

    /// <summary>The first time costs nothing, if it has not been used up.</summary>
    public bool IsFreeFirstUse { get; set; } = true;

    public bool RewardButtonActive { get; init; } = true;

    /// <summary>Answered once: whether the offer was taken. A request that no window took is never answered.</summary>
    public Action<bool>? Callback { get; set; }

    /// <summary>Set by the window that took the request. The bus delivers at once, so the requester can read it right after publishing.</summary>
    public bool IsAccepted { get; set; }
}
