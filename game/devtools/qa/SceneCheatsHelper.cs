namespace Kestrum.DeveloperUtilities;

/// <summary>Stands for its scene before the QA console.</summary>
internal sealed class SceneCheatsHelper : Component
{
    private QAConsole _console = null!;

    protected override void OnStarted() => _console.SetSceneCheatHelper(this);

    [Inject]
    private void Construct(QAConsole console) => _console = console;
}
