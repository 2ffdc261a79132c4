namespace GameCore.Gameplay.Interactable;

/// <summary>Starts an endless movement anew, or lets it stand where it is.</summary>
public sealed record TweenComponentNode(InteractablePlayMode PlayMode, LoopAnimation Animation);
