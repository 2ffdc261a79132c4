namespace Kestrum.GameLogics;

/// <summary>What every scene needs that is played in.</summary>
public sealed class LevelInstaller : IInstaller
{
    public void Install(Container container)
    {
        new LocalMessagingClientInstaller().Install(container);
        container.Bind<LevelInitializer>().Starting();
    }
}
