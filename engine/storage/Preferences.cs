using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>
/// Small texts by name that belong to the program and not to a game: a restart leaves them alone. They lie in one file, which
/// is replaced as a whole at every change; without a file they last as long as the program.
/// </summary>
public sealed partial class Preferences
{
    private readonly string? _file; // none, either, if it cannot be opened: what lies there is not gone
    private readonly Log _log;
    private readonly Dictionary<string, string> _texts = [];

    public Preferences(string? file, Log log)
    {
        _file = file;
        _log = log;
        if (!File.Exists(file)) return;
        try { _texts = JsonSerializer.Deserialize(File.ReadAllText(file), Json.Default.Texts) ?? []; }
        catch (Exception error) when (WholeFile.IsOfDisk(error) || error is JsonException)
        {
            if (error is not JsonException) _file = null;
            log.Error($"[Preferences] {file} cannot be read: {error.Message}");
        }
    }

    /// <summary>Why the last change is not on disk, if it is not.</summary>
    public string? Failure { get; private set; }

    /// <summary>Null where there is nothing, and to take something away.</summary>
    public string? this[string name]
    {
        get => _texts.GetValueOrDefault(name);
        set
        {
            if (value == this[name]) return;
            if (value == null) _texts.Remove(name);
            else _texts[name] = value;
            Keep();
        }
    }

    public void Clear()
    {
        _texts.Clear();
        Keep();
    }

    private void Keep()
    {
        if (_file == null) return;
        Failure = null;
        try { WholeFile.Write(_file, JsonSerializer.Serialize(_texts, Json.Default.Texts)); }
        catch (Exception error) when (WholeFile.IsOfDisk(error))
        {
            Failure = error.Message;
            _log.Error($"[Preferences] {_file} cannot be written: {error.Message}");
        }
    }

    [JsonSerializable(typeof(Dictionary<string, string>), TypeInfoPropertyName = "Texts")]
    private sealed partial class Json : JsonSerializerContext;
}
