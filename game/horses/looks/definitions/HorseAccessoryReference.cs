namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>An accessory and where it sits: offsets in metres and degrees below a bone.</summary>
public sealed record HorseAccessoryReference(
    HorseAccessoryAsset? AccessoryAsset,
    string Bone,
    Vector3 PositionOffset = default,
    Vector3 RotationOffset = default)
{
    public static HorseAccessoryReference CreateFromProperty(HorseAccessoryProperty stored, HorseAccessoryPool pool) =>
        new(pool.GetAsset(stored.AccessoryID), stored.Bone ?? "", stored.PositionOffset, stored.RotationOffset);
}
