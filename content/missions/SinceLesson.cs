namespace Content.Missions;

/// <summary>Stays away until the player has had a lesson: what he does not know yet need not call him.</summary>
internal sealed class SinceLesson(string name) : Component, IFrameStep
{
    private readonly TutorialScenario _lesson = Lessons.Find(name)![0];
    private ITutorialService _had = null!;

    void IFrameStep.FrameStep(float seconds)
    {
        if (!_had.IsCompletedScenario(_lesson)) return;
        Object.LocalScale = Vector3.One;
        Enabled = false;
    }

    protected override void OnCreated() => Object.LocalScale = Vector3.Zero;

    [Inject]
    private void Construct(ITutorialService had) => _had = had;
}
