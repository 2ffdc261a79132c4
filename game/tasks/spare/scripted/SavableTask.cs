namespace GameCore.Gameplay.Tasks;

/// <summary>A step, and the name under which its end is remembered.</summary>
internal sealed record SavableTask(string UniqueID, TaskBase Task);
