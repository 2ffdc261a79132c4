namespace GameCore.Gameplay.Tasks;

/// <summary>One mission: where it is played, how it leads the player, and what measures it.</summary>
public abstract record TaskObjective
{
    public required string UniqueID { get; init; }

    /// <summary>The scene in which it is played. Elsewhere its hints lead to the way there.</summary>
    public string Scene { get; init; } = "";

    public TaskConfig Config { get; init; } = new();

    /// <summary>A line on the ground from the rider to the target.</summary>
    public bool UsePathHint { get; init; } = true;

    /// <summary>A pointer above the target.</summary>
    public bool UseObjectiveHint { get; init; } = true;

    /// <summary>A press on the panel makes the camera look at the target.</summary>
    public bool UseTaskHint { get; init; } = true;

    /// <summary>The camera looks at the target when the mission starts.</summary>
    public bool UseCameraFocus { get; init; } = true;

    public float CameraStartFocusDelay { get; init; } = 0.8f;
    public float CameraFocusDelay { get; init; }
    public float CameraFocusDuration { get; init; } = 0.65f;

    public bool UseTutorial { get; init; }
    public IReadOnlyList<TutorialScenario> Tutorials { get; init; } = [];

    public abstract ITaskTarget CreateTarget(TaskTargetFactory factory);
}
