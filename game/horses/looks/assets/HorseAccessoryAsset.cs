namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseAccessoryAsset : IRarityHorseAsset
{
    public required string AssetID { get; init; }
    public required Template AccessoryTemplate { get; init; }
    public Rarity[] SupportedRarities { get; init; } = [];

    /// <summary>Where a foal may be born with it.</summary>
    public AttachmentPreset[] AttachmentPresets { get; init; } = [];
}
