/*
 * Creates the tool through the factory and carries it on its own object while it is not swung.
 * Tool stays null until Initialize has run, so callers check for it. BreakableController moves the
 * tool to the hand and calls ResetToolPosition to bring it back.
 */
namespace GameModules.BreakableSystem;

/// <summary>Keeps the tool between the swings.</summary>
public sealed class CharacterItemHolderWithTool : Component
{
    private IBreakableToolFactory _factory = null!;

    public float ScaleMultiplier { get; init; } = 1;
    public float ScaleDuration { get; init; } = 0.2f;
    public Easing ScaleEase { get; init; } = Ease.OutBack;

    public IBreakableTool? Tool { get; private set; }

    public bool HasTool => Tool != null;

    public void Initialize(IBreakableToolFactory factory)
    {
        _factory = factory;
        CreateTool();
    }

    public void CreateTool()
    {
        Tool = _factory.Create();
        Tool.Initialize();
        ResetToolPosition();
    }

    /// <summary>The tool appears here, where it is carried.</summary>
    public void ResetToolPosition()
    {
        if (Tool?.Transform is not { } tool) return;
        // Running tweens are stopped first, or they would compete with the new scaling.
        tool.StopTweens();
        tool.SetToParent(Object);
        // Grows from nothing at each return, not just after creation.
        tool.ScaleTo(ScaleMultiplier, ScaleDuration).With(ScaleEase).From(Vector3.Zero);
    }
}
