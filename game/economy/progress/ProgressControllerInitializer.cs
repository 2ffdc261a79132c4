namespace GameModules.ResourceSpending;

/// <summary>Hands the areas below its object to the progress controller. Called at the start of a level, before the builders.</summary>
public sealed class ProgressControllerInitializer : Component
{
    private IProgressController _progressController = null!;

    [Inject]
    private void Construct(IProgressController progressController) => _progressController = progressController;

    public void Initialize()
    {
        var areas = Object.All<SpendArea>();
        foreach (var area in areas) area.Initialize();
        _progressController.Build(areas);
        _progressController.Play();
    }
}
