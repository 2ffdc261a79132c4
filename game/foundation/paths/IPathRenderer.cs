namespace GameModules.Services.PathRendererService;

/// <summary>Draws the guide line on the ground from one object to another.</summary>
internal interface IPathRenderer : IDisposable
{
    bool IsPathRendering { get; }

    void Initialize();

    void RenderPath(SceneObject? startPoint, SceneObject? endPoint);

    /// <summary>Asks for the ends of the line in every frame, and shows it for as long as the condition holds.</summary>
    void RenderPathDynamic(Func<SceneObject?> startPointGetter, Func<SceneObject?> endPointGetter, Func<bool> condition);

    void StopRender();
}
