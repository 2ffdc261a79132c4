namespace Kestrum.UI;

public sealed class OpenButtonUI(BaseUI ui) : ActionButtonUI
{
    protected override bool Act()
    {
        ui.Show();
        return true;
    }
}
