/*
 * Binds the outcome service and hands it the configs, which it then sorts by window type.
 */
namespace GameModules.PopupOutcomeSystem;

public sealed record PopupOutcomeSystemConfig(IReadOnlyList<BasePopupOutcomeConfig> Configs);

public sealed class PopupOutcomeInstaller(PopupOutcomeSystemConfig config) : IInstaller
{
    public void Install(Container container) => container.Bind<IPopupOutcomeService, PopupOutcomeService>().With(config.Configs);
}
