namespace Kestrum.Modules.Saves;

/// <summary>
/// Stored games under a name. They are some kilobytes each, so every operation is over when it returns and no two can overlap.
/// The lists change with <see cref="Reload"/> only.
/// </summary>
public interface ISavePresetsService
{
    IReadOnlyList<SavePresetInfo> BuiltIn { get; }
    IReadOnlyList<SavePresetInfo> User { get; }
    IReadOnlyList<SavePresetInfo> All { get; }

    void Reload();

    /// <summary>False for a preset that is missing or empty, which changes nothing.</summary>
    bool Apply(SavePresetKey key, bool clearBeforeRestore);

    SavePresetKey CaptureUser(string id, string title, bool gzip);

    void DeleteUser(string id);
}
