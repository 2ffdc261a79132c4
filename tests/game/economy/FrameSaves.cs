/// <summary>Keeps records as bytes, and a picture of all of them from the end of each frame: what a kill would leave.</summary>
internal sealed class FrameSaves : ISaveService
{
    private readonly Dictionary<string, byte[]> _records;

    public FrameSaves(World world, Dictionary<string, byte[]> stored)
    {
        _records = new(stored);
        world.Frame.On(Phase.End, () => Stored = new(_records));
    }

    public Dictionary<string, byte[]> Stored { get; private set; } = [];

    /// <summary>A record as a kill after the last frame would leave it.</summary>
    public T Read<T>(string key) where T : RootSaveData, new() => Stored.TryGetValue(key, out var bytes) ? RecordReader.Read<T>(bytes) : new T();

    public void Save<T>(string key, T data) where T : RootSaveData, new()
    {
        Assert.True(RecordStore.IsName(key), $"{key} could not be a file.");
        _records[key] = new RecordWriter().Save(data).ToArray();
    }

    public T Load<T>(string key) where T : RootSaveData, new() => _records.TryGetValue(key, out var bytes) ? RecordReader.Read<T>(bytes) : new T();

    public void Delete(string key) => _records.Remove(key);

    public void Clear() => _records.Clear();
}
