namespace GameModules.Services.AppStatusService;

/// <summary>What stands between the game and the machine.</summary>
public sealed class DeviceInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<IAppStatusService, AppStatusService>();
        container.Bind<IHapticService, HapticService>();
        container.Bind<InternetStatusService>();
    }
}
