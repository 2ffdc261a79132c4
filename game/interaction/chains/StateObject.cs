namespace GameModules.InteractableSystem;

/// <summary>Which pictures a progress bar shows in one of its states. Those that are missing are hidden.</summary>
public readonly record struct StateObject(Sprite? Background = null, Sprite? Fill = null, Sprite? Icon = null);
