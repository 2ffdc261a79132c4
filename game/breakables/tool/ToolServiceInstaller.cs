namespace GameModules.BreakableSystem;

public sealed class ToolServiceInstaller : IInstaller
{
    public required DemolitionToolConfig DemolitionToolConfig { get; init; }

    /// <summary>Called when the tool is first looked at: its meshes take a while to make.</summary>
    public required Func<Container, DemolitionToolVisualConfig> DemolitionToolVisualConfig { get; init; }

    public void Install(Container container)
    {
        container.BindMade(DemolitionToolVisualConfig);
        container.Bind<IToolService, ToolService>().With(DemolitionToolConfig);
        container.Bind<RvDamageMultiply>();
    }
}
