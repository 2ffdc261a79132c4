/*
 * Keeps the filtered list of presets, the selection and the save options behind the console's
 * rows, and hands the actions on to the presets service. Construct has to run first, since service
 * and clock are null until then. Reload refreshes the service and then rebuilds the visible list,
 * its text and the index together; saving and deleting end with it too. Whatever calls the service
 * to read or write presets runs inside Try, which logs errors of the disk and lets the caller go
 * on.
 */
namespace Kestrum.Modules.Saves;

/// <summary>What stands behind the console's rows for presets. It belongs to the program, so the selection outlives a load.</summary>
internal sealed class SavePresetsConsoleModule(Log log)
{
    public const int MaxListLines = 60;

    private const string Nothing = "—";

    private readonly List<SavePresetInfo> _visible = [];
    private ISavePresetsService _service = null!;
    private Clock _clock = null!;

    public bool ShowBuiltIn { get; set; } = true;
    public bool ShowUser { get; set; } = true;
    public int SelectedIndex { get; set; }
    public bool ClearBeforeRestore { get; set; } = true;
    public string NewPresetTitle { get; set; } = "My Preset";
    public bool GzipOnSave { get; set; } = true;

    public int VisibleCount => _visible.Count;

    public string PresetsList { get; private set; } = Nothing;

    /// <summary>
    /// Null for an index outside the list, which covers an empty list and a number set from
    /// outside.
    /// </summary>
    private SavePresetInfo? Selected => _visible.ElementAtOrDefault(SelectedIndex);

    /// <summary>Each new game hands over its own.</summary>
    public void Construct(ISavePresetsService service, Clock clock)
    {
        _service = service;
        _clock = clock;
    }

    public string GetSelectedPreset() => Selected is { } preset ? TextOf(preset) : Nothing;

    public void Prev() => MoveSelection(-1);

    public void Next() => MoveSelection(1);

    public void Reload()
    {
        // The list is rebuilt even after a failure: the service empties its lists before it reads,
        // so no stale preset stays on show.
        Try(_service.Reload);
        RebuildVisible();
    }

    /// <summary>After a preset that is bad or missing the game plays on.</summary>
    public void LoadSelected() => Try(() =>
    {
        if (Selected is { } preset && !_service.Apply(preset.Key, ClearBeforeRestore)) log.Warning($"[SavePresets] {preset.Key} is missing or empty.");
    });

    public void SaveUserPreset() => Try(() =>
    {
        // The id is the UTC time to the second, without characters a file name could not hold,
        // because the file is named after it.
        var key = _service.CaptureUser(_clock.UtcNow.ToString("yyyyMMdd_HHmmss"), NewPresetTitle, GzipOnSave);
        Reload();
        // The reload may have shifted the rows, so the new preset is looked up by key. With
        // ShowUser off it is not found and the selection stays.
        SelectByKey(key);
    });

    public void DeleteSelectedUser() => Try(() =>
    {
        // Only a user's preset passes; for a built-in one or no selection nothing happens.
        if (Selected is not { Key: { Source: SavePresetSource.User, Id: var id } }) return;
        _service.DeleteUser(id);
        Reload();
    });

    /// <summary>After <see cref="ShowBuiltIn"/> or <see cref="ShowUser"/> has changed.</summary>
    public void ApplyFilter() => RebuildVisible();

    public void SelectByKey(SavePresetKey key)
    {
        if (_visible.FindIndex(preset => preset.Key == key) is >= 0 and var index) SelectedIndex = index;
    }

    private static string TextOf(SavePresetInfo preset) => $"{preset.Key.Source}   |   {preset.Title}";

    private void RebuildVisible()
    {
        _visible.Clear();
        if (ShowBuiltIn) _visible.AddRange(_service.BuiltIn);
        if (ShowUser) _visible.AddRange(_service.User);
        // Index 5 with three presets left becomes 2. With none left it becomes 0, where Selected
        // is null.
        SelectedIndex = Math.Clamp(SelectedIndex, 0, Math.Max(0, VisibleCount - 1));
        PresetsList = VisibleCount == 0 ? Nothing : string.Join('\n', ListLines());
    }

    private IEnumerable<string> ListLines()
    {
        // Rows are numbered from 0, like SelectedIndex. Of 75 presets, 60 are listed and the last
        // line reads "... +15".
        foreach (var (index, preset) in _visible.Take(MaxListLines).Index()) yield return $"{index:00}   |   {TextOf(preset)}";
        if (VisibleCount > MaxListLines) yield return $"... +{VisibleCount - MaxListLines}";
    }

    private void MoveSelection(int by)
    {
        // Adding the count keeps the remainder from going below zero: with three presets, one step
        // back from 0 gives (0 - 1 + 3) % 3 = 2.
        if (VisibleCount > 0) SelectedIndex = (SelectedIndex + by + VisibleCount) % VisibleCount;
    }

    private void Try(Action action)
    {
        // Errors that WholeFile does not count as the disk's go on to the caller.
        try { action(); }
        catch (Exception error) when (WholeFile.IsOfDisk(error)) { log.Error($"[SavePresets] {error.Message}"); }
    }
}
