namespace GameModules.ResourceSpending;

/// <summary>Brings back all places below its object at the start of a level, then builds what was paid but never came to stand.</summary>
public sealed class BuildersInitializer : Component
{
    private IProgressController _progressController = null!;

    public IReadOnlyList<PlaceBuilderUpgradeSumWrapper> SumWrappers { get; init; } = [];

    [Inject]
    private void Construct(IProgressController progressController) => _progressController = progressController;

    public void Initialize()
    {
        foreach (var builder in Object.All<IPlaceBuilder>()) builder.Initialize();
        foreach (var wrapper in SumWrappers) wrapper.Initialize();
        _progressController.FinishPaid();
    }
}
