namespace GameCore.Gameplay.Tasks;

/// <summary>Shows the running mission, leads the player to it, and celebrates when it is done.</summary>
internal sealed class TaskRunner(
    World world,
    IPlayer player,
    ICameraController cameraController,
    ITaskUI taskUI,
    IMessagingClient messagingClient,
    IPathRendererQueue pathRenderer,
    IPointerRenderer pointerRenderer,
    ITutorialRunner tutorialRunner,
    ITutorialService tutorialService,
    IPlayerLevelService levelService,
    ResourcesUnderWay underWay) : ITaskRunner
{
    private const string Path = "task_runner";
    private const float InOnePicture = 7; // metres
    private const float GoingOn = 1.1f; // seconds from a price to where it is earned
    private const float Appearing = 1.5f; // seconds
    private const float LookEvery = 0.25f; // seconds
    private const float Rest = 0.5f; // seconds after which a rider has stopped, and not only changed his way

    private readonly Queue<TutorialScenario> _tutorials = new();
    private TaskUnit? _unit;
    private TaskOperationToken? _token;
    private Wait _shown;
    private Routine _progress, _stop, _teaching, _goingOn, _flight, _unfolding, _card;
    private bool _isDone;

    public void Initialize()
    {
        taskUI.OnShowTaskClicked += ShowTask;
        cameraController.OnBlendToFollowStarted += GoNoFurther;
    }

    public void RunTask(TaskUnit taskUnit, TaskOperationToken token, int taskNumber)
    {
        if (_unit != null) throw new InvalidOperationException("Task is already running.");
        _unit = taskUnit;
        _token = token;
        _isDone = false;
        var objective = taskUnit.Objective;
        var target = taskUnit.Target;
        var resources = target.Resources;
        if (levelService.IsRising && !target.IsCompleted) world.Routines.Replace(ref _card, AwaitCard());
        taskUI.SetupPreview(
            objective.Config,
            taskNumber,
            isShowResources: resources is { Count: > 0 },
            isShowMagnifier: objective.UseTaskHint && !target.IsCompleted);
        if (target.IsCompleted)
        {
            taskUI.SetupProgress(0, target.MaxProgress);
            _shown = ShowPanel(objective);
            world.Routines.Replace(ref _teaching, TellStory(objective, target));
            return;
        }
        taskUI.SetupProgress(target.Progress, target.MaxProgress);
        taskUI.UpdateResourcesProgress(resources);
        _shown = ShowPanel(objective);
        Lead(objective, target);
        target.OnProgressChanged += Report;
        messagingClient.Subscribe<ResourceUpdateMessage>(UpdateResources, SubscriptionType.Disposable);
        target.StartTracking();
    }

    public void StopTask()
    {
        var target = _unit!.Target;
        target.StopTracking();
        if (pathRenderer.TryGetRequest(Path, out _)) pathRenderer.RemovePath(Path); // a mission that was done before it began shows no way
        pointerRenderer.StopRender();
        target.OnProgressChanged -= Report;
        messagingClient.Unsubscribe<ResourceUpdateMessage>(UpdateResources);
        _progress.Stop();
        _teaching.Stop();
        _unfolding.Stop();
        _flight.Stop();
        _card.Stop();
        world.Routines.Replace(ref _stop, Hide());
    }

    /// <summary>The scene ends. The mission is not done, and goes on in the next one.</summary>
    public void Dispose()
    {
        _progress.Stop();
        _stop.Stop();
        _teaching.Stop();
        _unfolding.Stop();
        _goingOn.Stop();
        _flight.Stop();
        _card.Stop();
        if (_unit != null)
        {
            _unit.Target.OnProgressChanged -= Report;
            _unit.Target.StopTracking();
        }
        taskUI.OnShowTaskClicked -= ShowTask;
        cameraController.OnBlendToFollowStarted -= GoNoFurther;
        messagingClient.Unsubscribe<ResourceUpdateMessage>(UpdateResources);
    }

    private bool IsRiderBusy =>
        levelService.IsCelebrating || IsLandChanging || underWay.GetAmount(CurrencyType.Gem) > 0 || tutorialRunner.IsTelling
        || player.CurrentMoveController is { IsMoving: true };

    /// <summary>What a screen still shows him is not cut short by the next mission.</summary>
    private bool IsTaughtInScreen => tutorialRunner.IsTeaching && player.Intent is { IsCovered: true };

    private bool IsLandChanging => world.Find<IAwakening>(static land => land.IsInSight) != null;

    /// <summary>
    /// Nobody is called away before the card of a new level has come, or it would catch him on his way. Who sets off by himself is led at once.
    /// </summary>
    private IEnumerator<Wait> AwaitCard()
    {
        while (levelService.IsRising && !player.IsSteered) yield return Wait.Frame;
    }

    /// <summary>What begins with a piece of the story names no job before that was told, and no card grows over a great moment.</summary>
    private Wait ShowPanel(TaskObjective objective)
    {
        if (!HasToWait(objective)) return taskUI.Show();
        world.Routines.Replace(ref _unfolding, ShowPanelLater(objective));
        return Wait.UntilEnd(_unfolding);
    }

    private IEnumerator<Wait> ShowPanelLater(TaskObjective objective)
    {
        while (HasToWait(objective)) yield return Wait.Frame;
        yield return taskUI.Show();
    }

    private bool HasToWait(TaskObjective objective) => IsStoryDue(objective) || _card.IsRunning || cameraController.IsAtNews;

    private bool IsStoryDue(TaskObjective objective) =>
        objective.UseTutorial && objective.Tutorials is [PlayComicTutorialScenario comic] && !tutorialService.IsCompletedScenario(comic);

    private void Lead(TaskObjective objective, ITaskTarget target)
    {
        if (objective.UsePathHint) pathRenderer.AddPathDynamic(Path, 0, () => player.MoveController.Transform, target.GetWaypoint, HasWay);
        if (objective.UseObjectiveHint) pointerRenderer.RenderPointerDynamic(target.GetWaypoint, HasWay);
        world.Routines.Replace(ref _flight, objective.UseCameraFocus ? FlyThere(objective, target) : ComeInSight(target));
        if (objective.UseTutorial) world.Routines.Replace(ref _teaching, Teach(objective));

        bool HasWay() => !_isDone && !_card.IsRunning && !cameraController.IsCloseUp && target.GetWaypoint() != null;
    }

    /// <summary>
    /// A price, a door or a spot may come up only with its mission, and a moment later. The camera leaves nobody who rides on: it flies when he rests, if
    /// he has not come in sight of it by then.
    /// </summary>
    private IEnumerator<Wait> FlyThere(TaskObjective objective, ITaskTarget target)
    {
        while (_card.IsRunning) yield return Wait.Frame;
        for (var waited = 0f; target.GetFocusTarget() == null && waited < Appearing; waited += world.Clock.Delta) yield return Wait.Frame;
        while (player.Intent is { } rider && rider.Rested() < Intent.Plain)
        {
            if (IsInSight(target))
            {
                target.OnFocused();
                yield break;
            }
            yield return Wait.Seconds(LookEvery);
        }
        var goal = FlightGoal.Over(target.GetFocusTarget());
        cameraController.FocusTarget(goal, objective.CameraFocusDuration, objective.CameraStartFocusDelay, target.OnFocused);
    }

    /// <summary>Where the camera does not go, the rider comes by himself.</summary>
    private IEnumerator<Wait> ComeInSight(ITaskTarget target)
    {
        while (!IsInSight(target)) yield return Wait.Seconds(LookEvery);
        target.OnFocused();
    }

    private bool IsInSight(ITaskTarget target) =>
        !cameraController.IsAway && target.GetFocusTarget() is { } focus && cameraController.IsVisibleView(focus.Position);

    /// <summary>
    /// Goes on after the last lesson that comes only once and was had. Lessons veil the picture and hold the rider, so stars, a new level, its gems
    /// and a land that wakes up come first, and nobody is stopped in the middle of a run.
    /// </summary>
    private IEnumerator<Wait> Teach(TaskObjective objective)
    {
        for (var rested = 0f; rested < Rest; rested = IsRiderBusy || IsTaughtInScreen ? 0 : rested + world.Clock.Delta) yield return Wait.Frame;
        tutorialRunner.GiveUp(); // one of an earlier mission may still wait for a screen that the player has closed
        _tutorials.Clear();
        var next = objective.Tutorials.Count;
        while (next > 0 && !(objective.Tutorials[next - 1].IsPlayOnce && tutorialService.IsCompletedScenario(objective.Tutorials[next - 1]))) next--;
        for (; next < objective.Tutorials.Count; next++) _tutorials.Enqueue(objective.Tutorials[next]);
        TeachNext();
    }

    /// <summary>Who has done a mission before it began needs no lesson, but is not to miss its part of the story.</summary>
    private IEnumerator<Wait> TellStory(TaskObjective objective, ITaskTarget target)
    {
        var progress = target.Progress; // nobody watches the target, which may fall back while the comic is read
        // Its panel is seen, so that no mission seems to be left out.
        while (player.Intent is { IsCovered: true }) yield return Wait.Frame;
        var comics = objective.UseTutorial ? objective.Tutorials.OfType<PlayComicTutorialScenario>() : [];
        foreach (var comic in comics)
        {
            while (tutorialRunner.IsTelling) yield return Wait.Frame;
            if (tutorialService.IsCompletedScenario(comic)) continue;
            while (player.Intent is { IsOutOfPicture: true } || IsLandChanging) yield return Wait.Frame;
            tutorialRunner.GiveUp();
            tutorialRunner.RunScenario(comic, null);
            while (tutorialRunner.IsTelling) yield return Wait.Frame;
        }
        Advance(progress, target.MaxProgress, isDone: true);
    }

    private void TeachNext()
    {
        if (_tutorials.TryDequeue(out var scenario)) tutorialRunner.RunScenario(scenario, TeachNext);
    }

    private void Report(ITaskTarget target, int progress) => Advance(progress, target.MaxProgress, target.IsCompleted);

    /// <summary>Once the mission is done nothing can start its celebration anew.</summary>
    private void Advance(int progress, int max, bool isDone)
    {
        if (_isDone) return;
        _isDone = isDone;
        if (_isDone) _token!.Fulfil();
        world.Routines.Replace(ref _progress, Show(progress, max));
    }

    private IEnumerator<Wait> Show(int progress, int max)
    {
        yield return taskUI.SetProgress(progress, max);
        if (!_isDone) yield break;
        yield return taskUI.Complete();
        yield return _shown;
        StopTask();
    }

    private IEnumerator<Wait> Hide()
    {
        yield return taskUI.Hide();
        var token = _token;
        _unit = null;
        _token = null;
        _tutorials.Clear();
        token?.Complete(); // may run the next one
    }

    private void UpdateResources(ResourceUpdateMessage message) => taskUI.UpdateResourcesProgress(_unit!.Target.Resources);

    private void ShowTask()
    {
        if (_unit is not { Objective: { UseTaskHint: true } objective, Target: { IsCompleted: false } target }) return;
        var focus = FlightGoal.Over(target.GetFocusTarget());
        var seconds = objective.CameraFocusDuration;
        if (focus == null || target.GetWaypoint() is not { } way || Vector3.Distance(way.Position, focus.Position) < InOnePicture)
        {
            cameraController.FocusTarget(focus, seconds, objective.CameraFocusDelay, target.OnFocused);
            return;
        }
        cameraController.FocusTarget(focus, 2 * seconds + GoingOn, objective.CameraFocusDelay, onFocused: () =>
        {
            target.OnFocused();
            world.Routines.Replace(ref _goingOn, GoOn(way, seconds));
        });
    }

    /// <summary>What a price lacks is to be had elsewhere. The arrow leads there, so the camera shows that, too.</summary>
    private IEnumerator<Wait> GoOn(SceneObject way, float after)
    {
        yield return Wait.Seconds(after);
        if (way.IsAlive()) cameraController.SetFocusCameraTarget(way, GoingOn);
    }

    /// <summary>The player may call the camera back before it has shown both.</summary>
    private void GoNoFurther(float way) => _goingOn.Stop();
}
