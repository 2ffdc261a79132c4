/*
 * Puts the presets module on the console as two categories, one for loading and one for saving. It
 * keeps no state but the module: each row reads from it or writes to it, and the actions are
 * passed straight on.
 */
namespace Kestrum.DeveloperUtilities;

/// <summary>Keeps the game under a name, and goes back to one that was kept.</summary>
internal sealed class PresetOptions
{
    private const string Load = "Presets load", Save = "Presets save";
    private const string Margin = "                  ";

    private readonly SavePresetsConsoleModule _presets;

    public PresetOptions(SavePresetsConsoleModule presets, ISavePresetsService service, World world)
    {
        _presets = presets;
        // The module gets its service and clock first, since Reload works on them. The list is
        // thus filled before a row is read.
        presets.Construct(service, world.Clock);
        presets.Reload();
    }

    [Option(Load, 4, "List", Lines = SavePresetsConsoleModule.MaxListLines + 1)] public string PresetsList => _presets.PresetsList;

    [Option(Load, 5, $"{Margin}Selected preset{Margin}", Lines = 2)] public string PresetsSelected => _presets.GetSelectedPreset();

    [Option(Load, 6, "Selected Index", Min = 0, Max = 100)]
    public int PresetsSelectedIndex
    {
        get => _presets.SelectedIndex;
        // An index past the visible presets falls back to the first: with 5 visible, 4 stays and 7
        // becomes 0. The row's Min keeps typed negatives out.
        set => _presets.SelectedIndex = value < _presets.VisibleCount ? value : 0;
    }

    [Option(Load, 10, "Load Selected")]
    public void PresetsLoadSelected() => _presets.LoadSelected();

    [Option(Save, 11, "New Title")]
    public string PresetsNewTitle
    {
        get => _presets.NewPresetTitle;
        set => _presets.NewPresetTitle = value;
    }

    [Option(Save, 13, "Save User Preset")]
    public void PresetsSaveUserPreset() => _presets.SaveUserPreset();

    [Option(Save, 14, "Delete Selected User")]
    public void PresetsDeleteSelectedUser() => _presets.DeleteSelectedUser();
}
