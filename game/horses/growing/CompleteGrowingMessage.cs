namespace GameCore.Gameplay.Breeding;

/// <summary>A young horse has grown up.</summary>
public readonly record struct CompleteGrowingMessage(string HorseID);
