namespace GameCore.Gameplay.AI.Visual.Core;

[StoredAs("GameCore.Gameplay.AI.Visual.Core.HorseVFXProperty")]
public class HorseVFXProperty : IHorseProperty<HorseVFXProperty>
{
    public string? VFXID;
    public string? Bone;
    public SerializableVector3 PositionOffset;
    public SerializableVector3 RotationOffset;

    public void Set(HorseVFXProperty other) =>
        (VFXID, Bone, PositionOffset, RotationOffset) = (other.VFXID, other.Bone, other.PositionOffset, other.RotationOffset);

    public void Set(HorseVFXReference reference) =>
        (VFXID, Bone, PositionOffset, RotationOffset) = (reference.VFXAsset?.AssetID, reference.Bone, reference.PositionOffset, reference.RotationOffset);
}
