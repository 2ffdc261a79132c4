/*
 * Completes when the camera reports that it has focused on the place found in Initialize. Before
 * any camera move, Initialize and Start both check whether the resource is already held or the
 * building already stands. Failing that, Start runs Search, which waits until the scene is fully
 * loaded and then repeats its request until the task is completed or Stop ends the routine.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Shows with the camera where something lies. Having it already, or having built what it is for, will do as well.</summary>
internal sealed class SearchResourcePlacementTaskTarget(
    SceneLoader sceneLoader, ICameraController cameraController, IGameResourcesService resourcesService, ISaveService saveService)
    : TaskTarget<SearchResourcePlacementObjective>
{
    /// <summary>
    /// Seconds between the end of one camera request and the next.
    /// </summary>
    private const float Patience = 0.5f;

    private SceneObject? _sight;
    private Routine _search;

    public override bool IsPossible => _sight != null;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        var id = Objective.ResourcePlacementID;
        // A working sight goes before the placement itself. With neither, the task is not possible
        // and Start runs no search.
        _sight = FindInScene<PlacementSight>(one => one.PlacementID == id && one.IsWorking).FirstOrDefault()?.Object
            ?? FindInScene<ResourcePlacement>(one => one.UniqueID == id).FirstOrDefault()?.Object;
        TryAutoComplete();
    }

    protected override void Start()
    {
        TryAutoComplete();
        if (!IsCompleted && _sight != null) Run(ref _search, Search(_sight));
    }

    protected override void Stop() => _search.Stop();

    protected override SceneObject? GetFocusTransform() => _sight;

    /// <summary>A camera that is busy drops the wish, so it is asked until it has gone there.</summary>
    private IEnumerator<Wait> Search(SceneObject sight)
    {
        while (sceneLoader.LoadingState != LoadingState.FullLoaded) yield return Wait.Frame;
        while (!IsCompleted)
        {
            // Declared inside the loop, so each request has its own flag and a late answer to an
            // earlier one cannot end the present wait.
            var isAnswered = false;
            cameraController.FocusTarget(
                sight,
                Objective.FocusDuration,
                Objective.FocusDelay,
                onFocused: Arrive,
                onComplete: () => isAnswered = true);
            while (!isAnswered) yield return Wait.Frame;
            yield return Wait.Seconds(Patience);
        }
    }

    private void Arrive()
    {
        if (!IsCompleted) SetProgress(1);
    }

    private void TryAutoComplete()
    {
        if (IsCompleted) return;
        var isBuilt = Objective.BuildPlacementID != "" && saveService.Load<PlaceBuilder.SaveData>(Objective.BuildPlacementID).IsPlaced;
        // Reaching the amount exactly is enough: with 5 required, a count of 5 completes it.
        if (isBuilt || resourcesService.GetCount(Objective.ResourceType) >= Objective.RequiredAmount) SetProgress(1);
    }
}
