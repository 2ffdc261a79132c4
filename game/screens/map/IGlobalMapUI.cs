namespace GameCore.UI.GlobalMap;

/// <summary>The map on which the player chooses where to go.</summary>
public interface IGlobalMapUI : IUIRootElement
{
    SceneObject GoButtonTutorialTarget { get; }

    /// <summary>Before the journey begins.</summary>
    event Action? OnGoButtonClicked;

    /// <summary>A place is chosen to which he can go from here.</summary>
    event Action? OnGoalChosen;

    GlobalMapLocationButtonUI GetLocationButton(LevelEnum level);

    /// <summary>Scrolls the map so that the place is in the middle, as far as the map goes.</summary>
    void FocusLocationForTutorial(GlobalMapLocationButtonUI button);
}
