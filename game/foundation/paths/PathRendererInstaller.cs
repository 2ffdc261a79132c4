/*
 * Copies the line's template under the scene's root and builds the path renderer around that copy;
 * the queue is bound beside it.
 */
namespace GameModules.Services.PathRendererService;

public sealed class PathRendererInstaller(Template line, PathRendererSettings settings) : IInstaller
{
    public void Install(Container container)
    {
        container.BindMade<IPathRenderer>(scene => new PathRenderer(line.Copy(scene, scene.Get<Scene>().Root).Get<GroundLine>(), settings)).AtOnce();
        container.Bind<IPathRendererQueue, PathRendererQueue>();
    }
}
