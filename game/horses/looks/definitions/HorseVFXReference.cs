namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>An effect and where it plays: offsets in metres and degrees below a bone.</summary>
public sealed record HorseVFXReference(HorseVFXAsset? VFXAsset, string Bone, Vector3 PositionOffset = default, Vector3 RotationOffset = default)
{
    public static HorseVFXReference CreateFromProperty(HorseVFXProperty stored, HorseVFXPool pool) =>
        new(pool.GetAsset(stored.VFXID), stored.Bone ?? "", stored.PositionOffset, stored.RotationOffset);
}
