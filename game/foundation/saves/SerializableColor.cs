namespace GameModules.SerializationFeatures;

/// <summary>A colour inside a stored record.</summary>
[StoredAs("GameModules.SerializationFeatures.SerializableColor")]
public struct SerializableColor(float r, float g, float b, float a = 1)
{
    public float r = r, g = g, b = b, a = a;

    public static implicit operator Color(SerializableColor stored) => new(stored.r, stored.g, stored.b, stored.a);

    public static implicit operator SerializableColor(Color color) => new(color.R, color.G, color.B, color.A);
}
