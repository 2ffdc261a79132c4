namespace GameModules.BreakableSystem;

/// <summary>A kind of thing that can be broken.</summary>
public sealed class BreakableItemData
{
    public required string Name { get; init; }

    /// <summary>What the player reads under its picture.</summary>
    public string Title { get; init; } = "";

    /// <summary>The tool level that it takes.</summary>
    public int Level { get; init; } = 1;

    public required int Health { get; init; }
    public Sprite? Icon { get; init; }
    public required DestructionSequenceData DestructionSequenceData { get; init; }

    /// <summary>What drops when a stage is over.</summary>
    public IReadOnlyList<StageItemsRequest> Resources { get; init; } = [];

    /// <summary>Played in turn.</summary>
    public IReadOnlyList<AudioData> HitSounds { get; init; } = [];

    public IReadOnlyList<AudioData> FailHitSounds { get; init; } = [];
    public IReadOnlyList<AudioData> DestroySounds { get; init; } = [];
    public Template? HitVFX { get; init; }
    public Template? ChangeStateVFX { get; init; }
    public Template? DestroyVFX { get; init; }

    public override string ToString() => Name;
}
