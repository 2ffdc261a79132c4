namespace GameCore.Gameplay.Audio;

public interface IAdaptiveMusicService
{
    void Initialize();
}
