namespace GameModules.Services.PathRendererService;

/// <summary>Many may ask for a guide line; the one that matters most is shown, among equals the first.</summary>
public interface IPathRendererQueue
{
    /// <summary>Told the id of the line that is shown now, or null.</summary>
    event Action<string?>? OnActivePathChanged;

    void AddPath(string id, int priority, SceneObject startPoint, SceneObject endPoint);

    void AddPathDynamic(string id, int priority, Func<SceneObject?> startPointGetter, Func<SceneObject?> endPointGetter, Func<bool> condition);

    void RemovePath(string id);

    bool TryGetRequest(string id, [NotNullWhen(true)] out PathRenderRequest? request);
}
