namespace Kestrum.Modules.Core.AssetProvider;

/// <param name="store">Gives what a key stands for, and throws when it stands for nothing. Called on any thread.</param>
public sealed class AssetProviderInstaller(Func<string, object> store) : IInstaller
{
    public void Install(Container container) => container.Bind<IAssetProvider, AddressableAssetProvider>().With(store);
}
