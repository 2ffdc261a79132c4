using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace FableroSpace;

/// <summary>JSON as reports, settings and configurations have it.</summary>
internal static partial class ReportJson
{
    private static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, // none of it ends in a web page
        TypeInfoResolver = JsonTypeInfoResolver.Combine(ReadAtStart.Default, new DefaultJsonTypeInfoResolver()).WithAddedModifier(KeepWhatIsNotGiven),
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, Options);

    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, Options);

    /// <summary>Null for a text that is no such record.</summary>
    public static T? TryRead<T>(string text) where T : class
    {
        try { return Read<T>(text); }
        catch (JsonException) { return null; }
    }

    /// <summary>For between the quotes of a context that is put together by hand, because its reader counts on each blank.</summary>
    public static string Escape(string text) => Write(text)[1..^1];

    /// <summary>A member that is null is as good as missing.</summary>
    private static void KeepWhatIsNotGiven(JsonTypeInfo type)
    {
        foreach (var member in type.Properties)
            if (member.Set is { } set) member.Set = (one, value) =>
            {
                if (value != null) set(one, value);
            };
    }

    /// <summary>The compiler describes these, which the start would otherwise have to wait for.</summary>
    [JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
    [JsonSerializable(typeof(FableroSavedSettings))]
    [JsonSerializable(typeof(RemoteConfigResponse))]
    [JsonSerializable(typeof(FableroRemoteJSONConfig))]
    private sealed partial class ReadAtStart : JsonSerializerContext;
}
