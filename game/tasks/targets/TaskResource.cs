namespace GameModules.TaskSystem;

/// <summary>A price of the running mission, and how much of it the player still lacks.</summary>
public sealed class TaskResource;
