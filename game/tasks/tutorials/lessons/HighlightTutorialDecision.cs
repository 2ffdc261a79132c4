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

    /// <param name="control">Lies in the light.</param>
    /// <param name="suggested">What a key presses, if the light leaves a choice.</param>
    /// <param name="words">In place of those that the lesson always has.</param>
    protected void Highlight(SceneObject control, SceneObject? suggested = null, string? words = null)
    {
        if (_isOver) return;
        var settings = scenario.UnmaskSettings;
        Action? leave = settings.WithBackground && screen != null ? () => screen.Hide() : null; // whoever has thought better of it
        _unmaskUI = unmaskService.SpawnUnmaskUI(settings with
        {
            Target = control,
            Suggested = suggested,
            Leave = settings.Leave ?? leave,
            Words = words ?? settings.Words,
        });
        _unmaskUI.Show();
        screen?.OnHide += Pause;
    }

    protected void Complete()
    {
        if (_isOver) return;
        End();
        OnCompleted?.Invoke();
    }

    /// <summary>What the player has done changes what there is to say.</summary>
    protected void TeachAnew()
    {
        TakeLightAway();
        Teach();
    }

    private void Begin(UIRootElementMono shown)
    {
        screen!.OnShow -= Begin;
        Teach();
    }

    /// <summary>The player has left the screen. The lesson goes on when he comes again.</summary>
    private void Pause(UIRootElementMono left)
    {
        TakeLightAway();
        screen!.OnShow += Begin;
    }

    private void End()
    {
        _isOver = true;
        screen?.OnShow -= Begin;
        TakeLightAway();
    }

    private void TakeLightAway()
    {
        screen?.OnHide -= Pause;
        LetGo();
        if (!_unmaskUI.IsAlive()) return;
        _unmaskUI.HideImmediately();
        unmaskService.DespawnUnmaskUI(_unmaskUI);
        _unmaskUI = null;
    }
}
