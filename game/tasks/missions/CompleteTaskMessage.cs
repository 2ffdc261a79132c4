namespace GameCore.Gameplay.Tasks;

/// <summary>A mission is done, and stored as done.</summary>
public readonly record struct CompleteTaskMessage(string TaskPlayerID, string TaskID);
