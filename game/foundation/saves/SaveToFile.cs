namespace Kestrum.Modules.Saves;

internal sealed class SaveToFile : ISaveService, IDisposable
{
    private readonly World _world;
    private readonly RecordStore _store;
    private readonly RecordWriter _writer = new();
    private readonly IDisposable _frameEnd;

    public SaveToFile(World world, RecordStore store)
    {
        _world = world;
        _store = store;
        _frameEnd = world.Frame.On(Phase.End, () => store.Commit(world.Clock.RealTime));
        world.Presence.Left += store.Finish; // no frames will run
        Task.Run(RecordWriter.WarmUp);
    }

    public void Save<T>(string key, T data) where T : RootSaveData, new() => _store.Write(key, _writer.Save(data));

    public T Load<T>(string key) where T : RootSaveData, new() => _store.Read(key, RecordReader.Read<T>) ?? new T();

    public void Delete(string key) => _store.Delete(key);

    public void Clear() => _store.Clear();

    public void Dispose()
    {
        _frameEnd.Dispose();
        _world.Presence.Left -= _store.Finish;
    }
}
