namespace Kestrum.Modules.Saves;

/// <summary>
/// Keeps the player's records by key. What is saved within one frame is stored together or not at all, a little later and in
/// the background; <see cref="Load"/> gives what was last saved, stored or not.
/// </summary>
public interface ISaveService
{
    void Save<T>(string key, T data) where T : RootSaveData, new();

    /// <summary>A new object each time, and a new record when there is none that can be read.</summary>
    T Load<T>(string key) where T : RootSaveData, new();

    void Delete(string key);

    void Clear();
}
