namespace GameCore.Gameplay.Tasks;

/// <summary>What all such lessons share: the light, and its end with the lesson's, however that comes.</summary>
public abstract class HighlightTutorialDecision(HighlightTutorialScenario scenario, IUnmaskUIService unmaskService) : ITutorialDecision
{
    private UnmaskUI? _unmaskUI;
    private bool _isOver;

    public event Action? OnCompleted;

    public virtual void Initialize() { }

    public abstract void Play();

    public void Dispose() => End();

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

    /// <summary>Listens to the control no more.</summary>
    protected abstract void LetGo();

    private void End()
    {
        _isOver = true;
        LetGo();
        if (!_unmaskUI.IsAlive()) return;
        _unmaskUI.HideImmediately();
        unmaskService.DespawnUnmaskUI(_unmaskUI);
        _unmaskUI = null;
    }
}
