namespace GameCore.Gameplay.Interactable;

/// <summary>What a step moves: something in the scene, or a part of the item that the place works on.</summary>
internal enum TargetSource { World = 0, VirtualItem = 1 }
