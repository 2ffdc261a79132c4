namespace GameCore.Gameplay.AI;

/// <summary>Where tools are fetched.</summary>
public sealed record ToolSpawner(InteractableArea InteractableArea, ItemHolder Holder, int Priority = 0) : IPrioritized;
