/*
 * Keeps the requests for the one guide line and lets the foremost of them have it. Adding and
 * removing both end in Refresh, which picks the top request and calls the renderer and the
 * listeners only if its id differs from the active one.
 */
namespace GameModules.Services.PathRendererService;

internal sealed class PathRendererQueue(IPathRenderer pathRenderer, Log log) : IPathRendererQueue
{
    private readonly List<PathRenderRequest> _requests = [];
    private int _insertionCounter;
    private string? _activeId;

    public event Action<string?>? OnActivePathChanged;

    public void AddPath(string id, int priority, SceneObject startPoint, SceneObject endPoint) =>
        Add(new(id, priority, _insertionCounter++, startPoint, endPoint));

    public void AddPathDynamic(string id, int priority, Func<SceneObject?> startPointGetter, Func<SceneObject?> endPointGetter, Func<bool> condition) =>
        Add(new(id, priority, _insertionCounter++, startPointGetter, endPointGetter, condition));

    public void RemovePath(string id)
    {
        if (!TryGetRequest(id, out var request))
        {
            log.Warning($"[PathRendererQueue] RemovePath: request with id '{id}' not found.");
            return;
        }
        _requests.Remove(request);
        Refresh();
    }

    public bool TryGetRequest(string id, [NotNullWhen(true)] out PathRenderRequest? request) => (request = _requests.Find(one => one.Id == id)) != null;

    private void Add(PathRenderRequest request)
    {
        _requests.Add(request);
        Refresh();
    }

    private void Refresh()
    {
        // Higher priority wins, and among equals the earlier request: (5, 0) beats (5, -1). An
        // empty list gives null.
        var top = _requests.MaxBy(static request => (request.Priority, -request.InsertionOrder));
        if (top?.Id == _activeId) return;
        // Set before the calls below, so that a listener which changes the queue is compared with
        // the new state.
        _activeId = top?.Id;
        if (top == null) pathRenderer.StopRender();
        else top.Render(pathRenderer);
        OnActivePathChanged?.Invoke(_activeId);
    }
}
