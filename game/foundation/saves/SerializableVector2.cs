namespace GameModules.SerializationFeatures;

/// <summary>A vector inside a stored record.</summary>
[StoredAs("GameModules.SerializationFeatures.SerializableVector2")]
public struct SerializableVector2(float x, float y)
{
    public float x = x, y = y;

    public static implicit operator Vector2(SerializableVector2 stored) => new(stored.x, stored.y);

    public static implicit operator SerializableVector2(Vector2 vector) => new(vector.X, vector.Y);
}
