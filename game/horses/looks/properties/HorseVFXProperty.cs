/*
 * Stores an effect as an id, a bone and two offsets. HorseVFXDefinition fills it from a live
 * reference when saving and from another record when copying.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

[StoredAs("GameCore.Gameplay.AI.Visual.Core.HorseVFXProperty")]
public class HorseVFXProperty : IHorseProperty<HorseVFXProperty>
{
    public string? VFXID;
    public string? Bone;
    public SerializableVector3 PositionOffset;
    public SerializableVector3 RotationOffset;

    public void Set(HorseVFXProperty other)
    {
        VFXID = other.VFXID;
        Bone = other.Bone;
        PositionOffset = other.PositionOffset;
        RotationOffset = other.RotationOffset;
    }

    public void Set(HorseVFXReference reference)
    {
        // A missing asset becomes a null id, which the pool resolves to its default on loading.
        VFXID = reference.VFXAsset?.AssetID;
        Bone = reference.Bone;
        PositionOffset = reference.PositionOffset;
        RotationOffset = reference.RotationOffset;
    }
}
