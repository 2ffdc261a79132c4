/*
 * Turns the JSON list of presets in a folder into entries and back. Read checks the file's size,
 * loads it and leaves the rest to Parse, which also serves text that comes from elsewhere. Write
 * keeps to the same limit, and PathOf decides which entry leads to a file.
 */
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kestrum.Modules.Saves;

/// <summary>The list of the presets in a folder. Anyone may have edited it.</summary>
internal sealed partial record SavePresetsManifest(List<SavePresetEntry?>? Presets)
{
    /// <summary>Enough for thousands of presets.</summary>
    public const int MostKilobytes = 1024;

    public const string FileName = "presets_manifest.json";

    public static string PathIn(string folder) => Path.Combine(folder, FileName);

    public static List<SavePresetEntry> Read(string folder)
    {
        // Asked before the text is loaded, so a huge file never gets into memory. A missing file
        // throws here.
        CheckSize(new FileInfo(PathIn(folder)).Length, folder);
        try { return Parse(File.ReadAllText(PathIn(folder))); }
        catch (JsonException error) { throw new BadPresetException($"{PathIn(folder)} is no list of presets.", error); }
    }

    public static List<SavePresetEntry> Parse(string text)
    {
        // Text decoded straight from bytes keeps its byte order mark, which the JSON parser would
        // reject.
        text = text.TrimStart('\uFEFF', '\u200B');
        // Empty text is no valid JSON and is answered first. A missing list gives no entries, and
        // null rows are dropped.
        return text == "" ? [] : [.. JsonSerializer.Deserialize(text, Json.Default.SavePresetsManifest)?.Presets?.OfType<SavePresetEntry>() ?? []];
    }

    public static void Write(string folder, List<SavePresetEntry> entries)
    {
        var bytes = Encoding.UTF8.GetBytes(JsonSerializer.Serialize(new([.. entries]), Json.Default.SavePresetsManifest) + "\n");
        // Checked before writing, so a list too large to be read again does not replace the one on
        // disk.
        CheckSize(bytes.Length, folder);
        WholeFile.Write(PathIn(folder), bytes);
    }

    /// <summary>Null for a name that would lead out of the folder.</summary>
    public static string? PathOf(SavePresetEntry? entry, string folder) =>
        entry?.File is { } file && RecordStore.IsName(file) ? Path.Combine(folder, file) : null;

    private static void CheckSize(long bytes, string folder)
    {
        // The limit is 1024 << 10 = 1,048,576 bytes; exactly that many still pass.
        if (bytes > MostKilobytes << 10) throw new BadPresetException($"The list of presets in {folder} is larger than {MostKilobytes} KB.");
    }

    [JsonSourceGenerationOptions(WriteIndented = true, NewLine = "\n")]
    [JsonSerializable(typeof(SavePresetsManifest))]
    private sealed partial class Json : JsonSerializerContext;
}
