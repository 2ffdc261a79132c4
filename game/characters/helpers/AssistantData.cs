namespace GameCore.Gameplay.AI;

/// <summary>One variant of a helper, as the player can choose it.</summary>
public sealed record AssistantData
{
    [StoredAs("GameCore.Gameplay.AI.AssistantData+AssistantType")]
    public enum AssistantType { Basic = 0, RV = 1 }

    public required AssistantType Type { get; init; }
    public required Template Template { get; init; }

    /// <summary>Takes its picture. Most players see each only once, so none is taken before it is needed.</summary>
    public Func<Sprite>? Icon { get; init; }

    public string Description { get; init; } = "";
}
