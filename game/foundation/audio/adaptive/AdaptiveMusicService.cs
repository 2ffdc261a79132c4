/*
 * Turns two scene events into sound. A scene change fades the world's sounds out and asks for the
 * new scene's music; once the scene has loaded, the sounds come back and the music is asked for
 * again. Nothing happens before Initialize has subscribed, and Dispose takes both handlers off.
 */
namespace GameCore.Gameplay.Audio;

/// <summary>Gives every scene its music, and keeps the world quiet between two scenes.</summary>
internal sealed class AdaptiveMusicService(
    AdaptiveMusicServiceConfiguration configuration,
    World world,
    ILevelsService levelsService,
    IAudioService audioService)
    : IAdaptiveMusicService, IDisposable
{
    public void Initialize()
    {
        levelsService.SceneChanged += OnSceneChanged;
        world.Scenes.Loaded += OnSceneLoaded;
    }

    public void Dispose()
    {
        levelsService.SceneChanged -= OnSceneChanged;
        world.Scenes.Loaded -= OnSceneLoaded;
    }

    private void OnSceneChanged(string sceneName)
    {
        audioService.GameSoundsOff();
        PlayMusicOf(sceneName);
    }

    private void OnSceneLoaded(Scene scene)
    {
        audioService.GameSoundsOn();
        PlayMusicOf(scene.Name); // the load has stopped everything that sounded
    }

    private void PlayMusicOf(string sceneName)
    {
        // A scene without an entry leaves the music as it is: nothing here stops the piece before.
        if (configuration.GetMusicBySceneNameOrDefault(sceneName) is { } music) audioService.PlayMusic(music);
    }
}
