namespace GameCore.Gameplay.Tasks;

/// <summary>What all such lessons share: they wait for their screen, and the light ends with the lesson, however that comes.</summary>
public abstract class HighlightTutorialDecision(HighlightTutorialScenario scenario, IUnmaskUIService unmaskService, IUIRootElement? screen = null)
    : ITutorialDecision
{
    private UnmaskUI? _unmaskUI;
    private bool _isOver;

    public event Action? OnCompleted;

    public void Initialize() { }

    public void Play()
    {
        if (screen is null or { IsDisplaying: true }) Teach();
        else screen.OnShow += Begin;
    }

    public void Dispose()
    {
        End();
        GC.SuppressFinalize(this);
    }

    /// <summary>Listens to the control and puts the light on it.</summary>
    protected abstract void Teach();

    /// <summary>Listens to the control no more.</summary>
    protected abstract void LetGo();

    protected void Highlight(SceneObject control)
    {
        if (_isOver) return;
        _unmaskUI = unmaskService.SpawnUnmaskUI(scenario.UnmaskSettings with { Target = control });
        _unmaskUI.Show();
    }

    protected void Complete()
    {
        if (_isOver) return;
        End();
        OnCompleted?.Invoke();
    }

    private void Begin(UIRootElementMono shown)
    {
        screen!.OnShow -= Begin;
        Teach();
    }

    private void End()
    {
        _isOver = true;
        screen?.OnShow -= Begin;
        LetGo();
        if (!_unmaskUI.IsAlive()) return;
        _unmaskUI.HideImmediately();
        unmaskService.DespawnUnmaskUI(_unmaskUI);
        _unmaskUI = null;
    }
}
