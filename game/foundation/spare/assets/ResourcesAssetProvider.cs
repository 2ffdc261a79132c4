/*
 * Serves the resources embedded in one assembly: loads and releases go to an inner
 * AddressableAssetProvider, which calls Read to get the bytes for a key.
 */
using System.Reflection;

namespace Kestrum.Modules.Core.AssetProvider;

/// <summary>Loads the files that are built into a library, as bytes.</summary>
internal sealed class ResourcesAssetProvider(Assembly library) : IAssetProvider
{
    private readonly AddressableAssetProvider _loads = new(key => Read(library, key));

    public ProgressOperation<T> Load<T>(string key) where T : class => _loads.Load<T>(key);

    public ProgressOperation<T> LoadAsync<T>(string key) where T : class => _loads.LoadAsync<T>(key);

    public void Release(IProgressOperation operation) => _loads.Release(operation);

    private static byte[] Read(Assembly library, string key)
    {
        // The key has to match the manifest name exactly, case included; an unknown name gives
        // null, which becomes the exception.
        using var file = library.GetManifestResourceStream(key) ?? throw new KeyNotFoundException($"Requested asset（Key: {key}）was not found.");
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        return bytes;
    }
}
