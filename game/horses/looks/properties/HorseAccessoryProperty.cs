/*
 * Stores an accessory as an id, a bone and two offsets. It is filled from another record or from a
 * live reference; both ways overwrite all four fields, so a new field belongs in both.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

[StoredAs("GameCore.Gameplay.AI.Visual.Core.HorseAccessoryProperty")]
public class HorseAccessoryProperty : IHorseProperty<HorseAccessoryProperty>
{
    public string? AccessoryID;
    public string? Bone;
    public SerializableVector3 PositionOffset;
    public SerializableVector3 RotationOffset;

    public void Set(HorseAccessoryProperty other)
    {
        AccessoryID = other.AccessoryID;
        Bone = other.Bone;
        PositionOffset = other.PositionOffset;
        RotationOffset = other.RotationOffset;
    }

    public void Set(HorseAccessoryReference reference)
    {
        // Only the id of the asset is kept, null where there is none.
        AccessoryID = reference.AccessoryAsset?.AssetID;
        Bone = reference.Bone;
        PositionOffset = reference.PositionOffset;
        RotationOffset = reference.RotationOffset;
    }
}
