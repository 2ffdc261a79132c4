/// <summary>Knows the game's message service and that of each scene, and leads every message along its route.</summary>
internal sealed class MessagingCoordinator : IDisposable
{
    private readonly Scenes _scenes;
    private readonly List<(int Scene, LocalMessagingService Service)> _locals = [];

    public MessagingCoordinator(World world)
    {
        _scenes = world.Scenes;
        _scenes.Unloaded += OnSceneUnload;
    }

    public MessagingService Global { get; } = new();

    /// <summary>The service of a scene, the same for everyone in it.</summary>
    public LocalMessagingService RegisterLocal(Scene scene)
    {
        foreach (var (id, known) in _locals)
            if (id == scene.Id) return known;
        var service = new LocalMessagingService(Global);
        _locals.Add((scene.Id, service));
        return service;
    }

    /// <summary>The sender's own service hears a message first, then the game's, then those of the other scenes.</summary>
    public void HandleMessage<T>(T message, MessagingRoute route, IMessagingService? sender)
    {
        if (sender == null) return;
        sender.Publish(message);
        if (route == MessagingRoute.OnlySender) return;
        if (sender != Global) Global.Publish(message);
        if (route == MessagingRoute.SenderAndGlobal) return;
        for (var i = 0; i < _locals.Count; i++)
            if (_locals[i].Service != sender) _locals[i].Service.Publish(message);
    }

    public void Dispose() => _scenes.Unloaded -= OnSceneUnload;

    private void OnSceneUnload(Scene scene)
    {
        Global.UnsubscribeAllDisposable();
        for (var i = _locals.Count - 1; i >= 0; i--)
        {
            if (_locals[i].Scene != scene.Id) continue;
            _locals[i].Service.UnsubscribeAllDisposable(); // who outlived the scene may still publish through it
            _locals.RemoveAt(i);
        }
    }
}
