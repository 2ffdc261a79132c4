/*
 * Opens the settings through their service when the button acts, and reports true on every press.
 */
namespace Kestrum.UI;

public sealed class SettingsButtonUI : ActionButtonUI
{
    private ISettingsUiService _settingsUi = null!;

    [Inject]
    private void Construct(ISettingsUiService settingsUi) => _settingsUi = settingsUi;

    protected override bool Act()
    {
        _settingsUi.ShowImmediately();
        return true;
    }
}
