/*
 * Describes one thing to wear by its template, bone and offsets, the template coming directly or
 * from item data.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Something for a horse to wear, and where. Angles are degrees.</summary>
public sealed record AttachEntry
{
    public AttachSourceType SourceType { get; init; }
    public ItemData? ItemData { get; init; }
    public Template? Prefab { get; init; }
    public required string BoneName { get; init; }
    public Vector3 PositionOffset { get; init; }
    public Vector3 RotationOffset { get; init; }

    /// <summary>
    /// Looks only at the source that SourceType selects: with ItemData, a filled Prefab is ignored
    /// and a missing AvatarSource throws.
    /// </summary>
    public Template GetPrefab() => (SourceType == AttachSourceType.Prefab ? Prefab : ItemData?.AvatarSource)
        ?? throw new InvalidOperationException($"There is nothing to hang on {BoneName}.");
}
