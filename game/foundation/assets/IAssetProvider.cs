namespace Kestrum.Modules.Core.AssetProvider;

/// <summary>
/// Loads things by their key. Each load answers through an operation of its own, which never throws: a load that fails ends
/// as failed, with nothing for a result. All who load the same key share one thing, until the last of them has released it.
/// </summary>
internal interface IAssetProvider
{
    /// <summary>It is there when the call returns.</summary>
    ProgressOperation<T> Load<T>(string key) where T : class;

    /// <summary>Loads on another thread; the end is told in a later frame.</summary>
    ProgressOperation<T> LoadAsync<T>(string key) where T : class;

    void Release(IProgressOperation operation);
}
