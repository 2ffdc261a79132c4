/*
 * Removes the path held in AddPathTask.Path from the renderer queue and completes within the same
 * StartTask call.
 */
namespace GameCore.Gameplay.Tasks;

internal sealed class HidePathTask : TaskBase
{
    private IPathRendererQueue _pathRenderer = null!;

    public override void StartTask()
    {
        _pathRenderer.RemovePath(AddPathTask.Path);
        CompleteTask();
    }

    [Inject]
    private void Construct(IPathRendererQueue pathRenderer) => _pathRenderer = pathRenderer;
}
