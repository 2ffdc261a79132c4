namespace Kestrum.UI;

public sealed class StartUIInstaller(StartUI startUI) : IInstaller
{
    public void Install(Container container) => container.BindExisting(startUI);
}
