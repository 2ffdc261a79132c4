namespace GameCore.UI;

/// <summary>What floats over a pen in which a foal is on its way.</summary>
public interface IBreedingSpotWUI
{
    /// <summary>Nothing until the time can be skipped.</summary>
    SceneObject? SkipButton { get; }

    event Action? OnSkipButtonShowed, OnSkipButtonPressed, OnSkipButtonClosed;
}
