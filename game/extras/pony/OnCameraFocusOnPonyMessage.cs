namespace GameCore.Gameplay.Advertisement;

/// <summary>The player wants to see where the pony is.</summary>
public readonly record struct OnCameraFocusOnPonyMessage;
