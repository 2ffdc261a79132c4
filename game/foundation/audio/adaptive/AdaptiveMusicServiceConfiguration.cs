/*
 * Finds a scene's music by exact, case-sensitive name; of duplicates the first entry wins.
 */
namespace GameCore.Gameplay.Audio;

public sealed class AdaptiveMusicServiceConfiguration
{
    public required SceneMusic[] Musics { get; init; }

    public AudioData? GetMusicBySceneNameOrDefault(string sceneName) => Array.Find(Musics, one => one.Scene == sceneName)?.Music;
}
