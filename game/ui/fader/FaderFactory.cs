/*
 * Copies a template below a parent through the container, and returns the copy's fader.
 */
namespace Kestrum.SceneFader;

public sealed class FaderFactory(Container container)
{
    public BaseSceneFaderAnimation CreateFader(Template template, SceneObject parent) => template.Copy(container, parent).Get<BaseSceneFaderAnimation>();
}
