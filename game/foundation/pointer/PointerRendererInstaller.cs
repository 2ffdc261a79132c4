/*
 * Copies the arrow's template under the scene's root and hands that copy to the pointer renderer.
 */
namespace GameModules.Services.PointerRendererService;

public sealed class PointerRendererInstaller(Template pointer, PointerRendererSettings settings) : IInstaller
{
    public void Install(Container container) =>
        container.BindMade<IPointerRenderer>(scene => new PointerRenderer(pointer.Copy(scene, scene.Get<Scene>().Root), settings)).AtOnce();
}
