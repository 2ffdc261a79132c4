/*
 * Adds a path to the renderer's queue and completes in the same call, so the next step does not
 * wait for the rider to arrive.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Draws a line from where the rider is to a place.</summary>
internal sealed class AddPathTask : TaskBase
{
    /// <summary>
    /// Shared with AddPathToTargetTask. It differs from the mission runner's key, so StopTask there
    /// does not remove this line.
    /// </summary>
    public const string Path = "tutorial";

    private IPlayer _player = null!;
    private IPathRendererQueue _pathRenderer = null!;

    public required SceneObject Target { get; init; }

    public override void StartTask()
    {
        _pathRenderer.AddPath(Path, 0, _player.MoveController.Transform, Target);
        CompleteTask();
    }

    [Inject]
    private void Construct(IPlayer player, IPathRendererQueue pathRenderer)
    {
        _player = player;
        _pathRenderer = pathRenderer;
    }
}
