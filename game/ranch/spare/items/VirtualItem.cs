namespace GameCore.Gameplay.Interactable;

/// <summary>The item that a place works on.</summary>
internal sealed record VirtualItem(IItem Item);
