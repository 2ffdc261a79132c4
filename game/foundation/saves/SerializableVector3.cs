namespace GameModules.SerializationFeatures;

/// <summary>A vector inside a stored record.</summary>
[StoredAs("GameModules.SerializationFeatures.SerializableVector3")]
public struct SerializableVector3(float x, float y, float z)
{
    public float x = x, y = y, z = z;

    public static implicit operator Vector3(SerializableVector3 stored) => new(stored.x, stored.y, stored.z);

    public static implicit operator SerializableVector3(Vector3 vector) => new(vector.X, vector.Y, vector.Z);
}
