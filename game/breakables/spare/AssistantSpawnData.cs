namespace GameCore.Gameplay.Breakable;

/// <summary>Who is to come. Without a type the player chooses.</summary>
internal sealed record AssistantSpawnData(AssistantSpawner Builder, AssistantData.AssistantType? Type = null);
