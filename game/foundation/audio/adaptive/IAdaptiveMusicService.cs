/*
 * Lets the music be started without knowing who listens for scenes.
 */
namespace GameCore.Gameplay.Audio;

internal interface IAdaptiveMusicService
{
    void Initialize();
}
