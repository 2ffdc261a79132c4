using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kestrum.Modules.Saves;

/// <summary>The list of the presets in a folder. Anyone may have edited it.</summary>
internal sealed partial record SavePresetsManifest(List<SavePresetEntry?>? Presets)
{
    private const string FileName = "presets_manifest.json";

    public static string PathIn(string folder) => Path.Combine(folder, FileName);

    public static List<SavePresetEntry> Read(string folder)
    {
        var text = File.ReadAllText(PathIn(folder)).TrimStart('\uFEFF', '\u200B');
        if (text == "") return [];
        try { return [.. JsonSerializer.Deserialize(text, Json.Default.SavePresetsManifest)?.Presets?.OfType<SavePresetEntry>() ?? []]; }
        catch (JsonException error) { throw new BadPresetException($"{PathIn(folder)} is no list of presets.", error); }
    }

    public static void Write(string folder, List<SavePresetEntry> entries) =>
        WholeFile.Write(PathIn(folder), JsonSerializer.Serialize(new([.. entries]), Json.Default.SavePresetsManifest) + "\n");

    /// <summary>Null for a name that would lead out of the folder.</summary>
    public static string? PathOf(SavePresetEntry? entry, string folder) =>
        entry?.File is { } file && RecordStore.IsName(file) ? Path.Combine(folder, file) : null;

    [JsonSourceGenerationOptions(WriteIndented = true, NewLine = "\n")]
    [JsonSerializable(typeof(SavePresetsManifest))]
    private sealed partial class Json : JsonSerializerContext;
}
