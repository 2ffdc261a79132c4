/*
 * Stores a PlaceValueNumberInt as a JSON string through ToString and reads it back with the text
 * constructor; hidden zeros come back as ordinary digits.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Core.Income;

/// <summary>A text with all digits, since JSON numbers lose some.</summary>
internal sealed class PlaceValueNumberIntConverter : JsonConverter<PlaceValueNumberInt>
{
    /// <summary>
    /// Lets a JSON null reach Read, where the text constructor makes it zero.
    /// </summary>
    public override bool HandleNull => true;

    public override PlaceValueNumberInt Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => new(reader.GetString());

    public override void Write(Utf8JsonWriter writer, PlaceValueNumberInt value, JsonSerializerOptions options) => writer.WriteStringValue(value.ToString());
}
