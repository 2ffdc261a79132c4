/*
 * Pairs a scene's name with the music played there.
 */
namespace GameCore.Gameplay.Audio;

public sealed record SceneMusic(string Scene, AudioData Music);
