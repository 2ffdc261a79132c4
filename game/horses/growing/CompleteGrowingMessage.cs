namespace GameCore.Gameplay.Breeding;

/// <summary>A young horse has grown up.</summary>
internal readonly record struct CompleteGrowingMessage(string HorseID);
