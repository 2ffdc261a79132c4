/*
 * Holds the four components of a Quaternion for storage and converts implicitly both ways, copying
 * each component as it is, without normalizing.
 */
namespace GameModules.SerializationFeatures;

/// <summary>A rotation inside a stored record.</summary>
[StoredAs("GameModules.SerializationFeatures.QuaternionSerializable")]
internal struct QuaternionSerializable(float x, float y, float z, float w)
{
    public float x = x, y = y, z = z, w = w;

    public static implicit operator Quaternion(QuaternionSerializable stored) => new(stored.x, stored.y, stored.z, stored.w);

    public static implicit operator QuaternionSerializable(Quaternion rotation) => new(rotation.X, rotation.Y, rotation.Z, rotation.W);
}
