/*
 * Registers the builder and constructor of windows, and binds the client interface to a copy of
 * its template under the given object.
 */
namespace KestrumTemplates.RvPlacements;

/// <param name="client">An object with an <see cref="RvOfferUIClient"/>.</param>
public sealed class RvOfferUIInstaller(Template client, SceneObject under) : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<DownAreaBuilder>();
        container.Bind<PopupConstructor>();
        container.BindCopy<IRvOfferUIClient>(client, under);
    }
}
