namespace GameCore.Gameplay.Audio;

/// <summary>Gives every scene its music, and keeps the world quiet between two scenes.</summary>
public sealed class AdaptiveMusicService(AdaptiveMusicServiceConfiguration configuration, World world, ILevelsService levelsService, IAudioService audioService)
    : IAdaptiveMusicService, IDisposable
{
    public void Initialize()
    {
        levelsService.SceneChanged += LevelsService_SceneChanged;
        world.Scenes.Loaded += Scenes_Loaded;
    }

    public void Dispose()
    {
        levelsService.SceneChanged -= LevelsService_SceneChanged;
        world.Scenes.Loaded -= Scenes_Loaded;
    }

    private void LevelsService_SceneChanged(string sceneName)
    {
        audioService.GameSoundsOff();
        PlayMusicOf(sceneName);
    }

    private void Scenes_Loaded(Scene scene)
    {
        audioService.GameSoundsOn();
        PlayMusicOf(scene.Name); // the load has stopped everything that sounded
    }

    private void PlayMusicOf(string sceneName)
    {
        if (configuration.GetMusicBySceneNameOrDefault(sceneName) is { } music) audioService.PlayMusic(music);
    }
}
