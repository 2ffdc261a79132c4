namespace GameCore.Gameplay.Tasks;

/// <summary>The step of a place that takes the player to another scene.</summary>
public sealed class LoadLevelInteractionBehavior : InteractionBehaviorBase
{
    private ILevelsService _levelsService = null!;

    public required string LoadScene { get; init; }
    public string SpawnPointId { get; init; } = "Default";
    public bool LoadScreen { get; init; } = true;

    public ActivityState ActivityState { get; private set; }

    /// <summary>One can pass. A door on an object that was never switched on is closed, too.</summary>
    public bool IsOpen => ActivityState == ActivityState.Active && Object.IsActive;

    /// <summary>Another door, which lies just before this one, has asked for it already.</summary>
    private bool IsComing => _levelsService.CurrentScene == LoadScene && _levelsService.ActiveScene != LoadScene;

    public void SetActivityState(ActivityState state) => ActivityState = state;

    public override void StartInteraction()
    {
        if (ActivityState == ActivityState.Active && !IsComing) _levelsService.LoadScene(LoadScene, SpawnPointId == "" ? "Default" : SpawnPointId, LoadScreen);
        CompleteInteraction();
    }

    protected override void OnEnabled() => ActivityState = ActivityState.Active;

    protected override void OnDisabled() => ActivityState = ActivityState.Inactive;

    [Inject]
    private void Construct(ILevelsService levelsService) => _levelsService = levelsService;
}
