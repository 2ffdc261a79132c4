/*
 * Shows the UI it was given when the button acts.
 */
namespace Kestrum.UI;

internal sealed class OpenButtonUI(BaseUI ui) : ActionButtonUI
{
    protected override bool Act()
    {
        ui.Show();
        return true;
    }
}
