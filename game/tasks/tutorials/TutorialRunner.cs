/*
 * Holds at most one lesson and what to call after it. RunScenario creates the decision, listens to
 * it and plays it. The lesson ends through Complete, which stores it as had, through Skip, which
 * puts it off, or through GiveUp, which stores nothing. The first two meet in GoOn, which calls
 * back; GiveUp drops the callback.
 */
namespace GameCore.Gameplay.Tasks;

internal sealed class TutorialRunner(World world, ITutorialService tutorialService, TutorialDecisionFactory factory) : ITutorialRunner
{
    private TutorialScenario? _scenario;
    private ITutorialDecision? _decision;
    private Action? _completed;

    public bool IsTelling => _scenario is PlayComicTutorialScenario;

    public bool IsTeaching => _scenario != null;

    public bool IsHinting => _scenario is { IsHint: true };

    public void Initialize() { }

    public bool RunScenario(TutorialScenario scenario, Action? onComplete)
    {
        if (_scenario != null)
        {
            world.Log.Error("[TutorialService] A scenario is already running.");
            return false;
        }
        // The fields are set before Play because a lesson with nothing to teach completes inside
        // it; GoOn has then cleared them before Play returns.
        _scenario = scenario;
        _completed = onComplete;
        _decision = scenario.CreateDecision(factory);
        _decision.OnCompleted += Complete;
        _decision.Play();
        return true;
    }

    /// <summary>The scene ends: a lesson that still waits is given up, and comes again with its mission.</summary>
    public void Dispose() => GiveUp();

    public void GiveUp()
    {
        if (_decision == null) return;
        _decision.OnCompleted -= Complete;
        _decision.Dispose();
        _scenario = null;
        _decision = null;
        _completed = null;
    }

    public void Skip()
    {
        if (_decision == null) return;
        // A highlight lesson raises no OnCompleted once disposed, so Complete does not run as
        // well.
        _decision.Dispose();
        tutorialService.PutOff(_scenario!);
        GoOn();
    }

    private void Complete()
    {
        // A lesson that is played again is not stored a second time.
        if (!tutorialService.IsCompletedScenario(_scenario!)) tutorialService.CompleteScenario(_scenario!);
        GoOn();
    }

    private void GoOn()
    {
        _decision!.OnCompleted -= Complete;
        var completed = _completed;
        _scenario = null;
        _decision = null;
        _completed = null; // the caller may start the next one at once
        completed?.Invoke();
    }
}
