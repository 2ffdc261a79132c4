/*
 * Hands out keyed things with a count of users. Begin gives each load its own operation and
 * control id and adds a use to the shared Asset; Load then waits for the value, while LoadAsync
 * makes it on the thread pool. Release finds the key by the control id and drops the Asset with
 * its last user. The dictionaries have no lock, so Begin and Release must not run at the same
 * time.
 */
namespace Kestrum.Modules.Core.AssetProvider;

internal sealed class AddressableAssetProvider(Func<string, object> store) : IAssetProvider
{
    private readonly Dictionary<string, Asset> _assets = [];
    private readonly Dictionary<int, string> _held = []; // keys by the control ids of the loads
    private int _nextControlId;

    public ProgressOperation<T> Load<T>(string key) where T : class
    {
        var (operation, asset) = Begin<T>(key);
        try { operation.SetResult((T)asset.Value); }
        catch (Exception error) { operation.SetOperationException(error); }
        operation.SetTask(Task.FromResult(End(operation)));
        return operation;
    }

    public ProgressOperation<T> LoadAsync<T>(string key) where T : class
    {
        var (operation, asset) = Begin<T>(key);
        operation.SetTask(Follow(operation, Task.Run(() => (T)asset.Value)));
        return operation;
    }

    public void Release(IProgressOperation operation)
    {
        if (!_held.Remove(operation.ControlId, out var key))
            throw new InvalidOperationException($"There is no asset that has been requested for release (ControlId: {operation.ControlId}).");
        // Two loads of one key need two releases, failed loads included. Lazy also keeps an
        // exception from the store, so a failed key is tried afresh only after its count has
        // reached 0.
        if (--_assets[key].Users == 0) _assets.Remove(key);
    }

    private (ProgressOperation<T> Operation, Asset Asset) Begin<T>(string key)
    {
        var operation = new ProgressOperation<T>(_nextControlId++);
        operation.SetOperationDescription($"Loading asset {key}");
        _held.Add(operation.ControlId, key);
        if (!_assets.TryGetValue(key, out var asset)) _assets.Add(key, asset = new Asset(() => store(key)));
        asset.Users++;
        return (operation, asset);
    }

    private static async Task<T?> Follow<T>(ProgressOperation<T> operation, Task<T> loading)
    {
        // ForceYielding queues the rest even if the thing is there already, to the caller's
        // context if it has one.
        try { operation.SetResult(await loading.ConfigureAwait(ConfigureAwaitOptions.ForceYielding | ConfigureAwaitOptions.ContinueOnCapturedContext)); }
        catch (Exception error) { operation.SetOperationException(error); }
        return End(operation);
    }

    private static T? End<T>(ProgressOperation<T> operation)
    {
        operation.SetStatus(operation.OperationException == null ? ProgressStatus.Success : ProgressStatus.Failed);
        operation.CompleteOperation();
        return operation.Result;
    }

    /// <summary>Made once, whichever load comes first.</summary>
    private sealed class Asset(Func<object> make) : Lazy<object>(make)
    {
        public int Users { get; set; }
    }
}
