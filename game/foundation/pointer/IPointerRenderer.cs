namespace GameModules.Services.PointerRendererService;

/// <summary>A bobbing arrow over whatever the player should go to.</summary>
internal interface IPointerRenderer : IDisposable
{
    void Initialize();

    /// <summary>Points at what the getter names, for as long as the condition holds, until there is no target any more.</summary>
    void RenderPointerDynamic(Func<SceneObject?> target, Func<bool> condition);

    void RenderPointer(SceneObject target);

    void StopRender();
}
