namespace GameCore.Gameplay.Tasks;

/// <summary>Whether the button that goes on answers at any time, or only when the comic waits for it.</summary>
public enum ButtonMode { AlwaysActive = 0, SwitchOnly = 1 }
