namespace GameCore.Gameplay.Tasks;

/// <summary>A step, and the name under which its end is remembered.</summary>
public sealed record SavableTask(string UniqueID, TaskBase Task);
