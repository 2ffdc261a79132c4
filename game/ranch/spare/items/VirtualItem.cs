namespace GameCore.Gameplay.Interactable;

/// <summary>The item that a place works on.</summary>
public sealed record VirtualItem(IItem Item);
