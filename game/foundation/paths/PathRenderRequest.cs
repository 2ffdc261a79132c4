/*
 * Holds one wish in either of two shapes, settled by the constructor: two fixed objects, or two
 * getters with a condition. Nothing in it changes afterwards, so its rank among other requests
 * stays the same for as long as it lives. Render passes it on in the form that fits its shape.
 */
namespace GameModules.Services.PathRendererService;

/// <summary>Somebody's wish for a guide line. Those with getters are asked anew in every frame.</summary>
public sealed class PathRenderRequest
{
    public PathRenderRequest(string id, int priority, int insertionOrder, SceneObject startPoint, SceneObject endPoint)
    {
        Id = id;
        Priority = priority;
        InsertionOrder = insertionOrder;
        StartPoint = startPoint;
        EndPoint = endPoint;
    }

    public PathRenderRequest(
        string id,
        int priority,
        int insertionOrder,
        Func<SceneObject?> startPointGetter,
        Func<SceneObject?> endPointGetter,
        Func<bool> condition)
    {
        Id = id;
        Priority = priority;
        InsertionOrder = insertionOrder;
        StartPointGetter = startPointGetter;
        EndPointGetter = endPointGetter;
        Condition = condition;
    }

    public string Id { get; }
    public int Priority { get; }
    public int InsertionOrder { get; }
    public SceneObject? StartPoint { get; }
    public SceneObject? EndPoint { get; }
    public Func<SceneObject?>? StartPointGetter { get; }
    public Func<SceneObject?>? EndPointGetter { get; }
    public Func<bool>? Condition { get; }

    internal void Render(IPathRenderer renderer)
    {
        // Condition alone tells the two shapes apart. The constructor that sets it sets both
        // getters as well, so they are there whenever it is.
        if (Condition != null) renderer.RenderPathDynamic(StartPointGetter!, EndPointGetter!, Condition);
        else renderer.RenderPath(StartPoint, EndPoint);
    }
}
