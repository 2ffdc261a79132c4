namespace Kestrum.GameLogics;

/// <summary>Starts a scene when everything in it is awake: first its messages, then its screens, the gameplay and the pools.</summary>
internal sealed class LevelInitializer(
    IPoolService poolService, ILevelUIInitializer uiInitializer, ILevelGameplayInitializer gameplayInitializer, IMessagingClient messagingClient)
    : IInitializable, IDisposable
{
    public void Initialize()
    {
        messagingClient.Initialize();
        uiInitializer.Initialize();
        gameplayInitializer.Initialize();
        poolService.Initialize();
        uiInitializer.OnInitialized();
        gameplayInitializer.OnInitialized();
    }

    public void Dispose() => gameplayInitializer.Destroy();
}
