namespace GameModules.BreakableSystem;

public sealed class ToolServiceInstaller : IInstaller
{
    public required DemolitionToolConfig DemolitionToolConfig { get; init; }
    public required DemolitionToolVisualConfig DemolitionToolVisualConfig { get; init; }

    public void Install(Container container)
    {
        container.Bind<IToolService, ToolService>().With(DemolitionToolConfig, DemolitionToolVisualConfig);
        container.Bind<RvDamageMultiply>();
    }
}
