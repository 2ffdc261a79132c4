/*
 * Puts the access panel and the three tools among the world's lasting objects and joins them
 * through DeveloperPanel.
 */
namespace Kestrum.DeveloperUtilities;

/// <summary>The tools behind the access code. They outlive the scenes.</summary>
public sealed class QaInstaller : IInstaller
{
    public void Install(Container container)
    {
        var lasting = container.Get<World>().Lasting;
        container.BindCopy<AccessPanel>(AccessPanel.Template, lasting);
        container.BindCopy<QAConsole>(QAConsole.Template, lasting);
        container.BindCopy<PerfomanceTester>(PerfomanceTester.Template, lasting);
        container.BindCopy<DebugConsoleEnabler>(DebugConsoleEnabler.Template, lasting);
        // Its constructor takes the four copies bound above and subscribes to the access panel, so
        // until it exists a right code shows no tools.
        container.Bind<DeveloperPanel>().AtOnce();
    }
}
