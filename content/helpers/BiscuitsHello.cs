using Content.Horses;
using Content.Scenes;

namespace Content.Helpers;

/// <summary>Biscuit stays in his paddock until the rider has come to meet him. Then he has the picture to himself, and trots off to work.</summary>
internal sealed class BiscuitsHello(string missionId) : Component
{
    private const float Every = 0.1f, FacingRider = 205, Admired = 2.6f;

    private ITaskService _tasks = null!;

    protected override void OnStarted()
    {
        if (!_tasks.ContainsTask(missionId)) Run(WaitForRider());
    }

    [Inject]
    private void Construct(ITaskService tasks) => _tasks = tasks;

    private IEnumerator<Wait> WaitForRider()
    {
        var pony = Object.Get<IncomeCollectorAssistant>();
        var story = World.Find<TaskLoader>()!;
        pony.IsActive = false;
        Object.Parent!.Yaw = FacingRider;
        while (!IsMet(story)) yield return Wait.Seconds(Every);
        var closeUp = HorseCloseUp.Begin(Object.Parent, Object, Object.Position, CloseUps.Biscuit);
        yield return Wait.Seconds(HorseCloseUp.Approach);
        Object.FindBelow<Animator>()!.SetTrigger(Cues.Greet);
        closeUp.Cheer();
        yield return Wait.Seconds(Admired);
        pony.IsActive = true;
    }

    private bool IsMet(TaskLoader story) => _tasks.ContainsTask(missionId) || story.HasJustReached(missionId);
}
