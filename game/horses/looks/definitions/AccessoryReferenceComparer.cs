namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Two are equal if they hang one piece on one bone, at nearly one place.</summary>
internal sealed class AccessoryReferenceComparer : IEqualityComparer<HorseAccessoryReference>
{
    private const float Tolerance = 9.99999944e-11f; // a squared distance

    public bool Equals(HorseAccessoryReference? x, HorseAccessoryReference? y) => ReferenceEquals(x, y) ||
        x != null && y != null && x.AccessoryAsset == y.AccessoryAsset && x.Bone == y.Bone &&
        Vector3.DistanceSquared(x.PositionOffset, y.PositionOffset) < Tolerance &&
        Vector3.DistanceSquared(x.RotationOffset, y.RotationOffset) < Tolerance;

    /// <summary>Without the offsets, since near ones must meet in one bucket.</summary>
    public int GetHashCode(HorseAccessoryReference reference) => HashCode.Combine(reference.AccessoryAsset, reference.Bone);
}
