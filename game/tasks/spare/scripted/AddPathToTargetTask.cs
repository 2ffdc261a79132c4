/*
 * Adds a path whose two ends are given as functions, so they can be read anew while it is shown,
 * and completes at once.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Draws a line to wherever a target is.</summary>
internal sealed class AddPathToTargetTask : TaskBase
{
    private IPlayer _player = null!;
    private IPathRendererQueue _pathRenderer = null!;

    public required ITaskTarget Target { get; init; }

    public override void StartTask()
    {
        // The last function ties the line to the target's being available.
        _pathRenderer.AddPathDynamic(AddPathTask.Path, 0, () => _player.MoveController.Transform, Target.GetFocusTarget, () => Target.IsAvailable);
        CompleteTask();
    }

    [Inject]
    private void Construct(IPlayer player, IPathRendererQueue pathRenderer)
    {
        _player = player;
        _pathRenderer = pathRenderer;
    }
}
