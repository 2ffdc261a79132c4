using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Kestrum.Modules.Saves;

/// <summary>Stored records as people read them, and as they may change them.</summary>
public sealed class RecordTexts(RecordStore store)
{
    private static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        WriteIndented = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, // for people, not for web pages
        Converters = { new JsonStringEnumConverter() },
    };

    public string[] Keys => store.Keys;

    public static string Write<T>(T record) where T : RootSaveData => JsonSerializer.Serialize(record, Options);

    public static T? Read<T>(string text) where T : RootSaveData => JsonSerializer.Deserialize<T>(text, Options);

    /// <summary>The whole record, or the part at a path such as "Resources.Money".</summary>
    public string? Read(string key, string path = "")
    {
        if (Find(key) is not { } record) return null;
        JsonNode? node = JsonSerializer.SerializeToNode(record, record.GetType(), Options);
        foreach (var part in path.Split('.', StringSplitOptions.RemoveEmptyEntries))
            node = node is JsonArray list && int.TryParse(part, out var index) ? list[index] : node?[part];
        return node is JsonValue value ? value.ToString() : node?.ToJsonString(Options);
    }

    /// <summary>Puts another value in place of one that is there.</summary>
    public void Change(string key, string path, string text)
    {
        var record = Find(key) ?? throw new ArgumentException($"There is no record {key}.");
        var root = JsonSerializer.SerializeToNode(record, record.GetType(), Options)!;
        var node = root;
        var parts = path.Split('.');
        foreach (var part in parts[..^1]) node = node?[part];
        if (node?[parts[^1]] is not { } old) throw new ArgumentException($"{key} has no {path}.");
        node[parts[^1]] = old.GetValueKind() == JsonValueKind.String ? text : JsonNode.Parse(text);
        store.Write(key, new RecordWriter().Save(root.Deserialize(record.GetType(), Options)!));
        store.Finish();
    }

    private object? Find(string key) => store.Read(key, RecordReader.ReadAny);
}
