/*
 * Binds the extractor to its interface, through which UIResourceCellsPopulator receives it.
 */
namespace GameCore.UI.Resources;

public sealed class UIResourceCellsContainersExtractorInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IUIResourceCellsContainersExtractor, UIResourceCellsContainersExtractor>();
}
