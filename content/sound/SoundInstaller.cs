using GameCore.Gameplay.Audio;

namespace Content.Sounds;

/// <summary>What sounds in the running game.</summary>
public sealed class SoundInstaller : IInstaller
{
    public void Install(Container game)
    {
        var sounds = new GameSounds(game.Get<SoundBank>());
        game.BindExisting(sounds);
        new AudioServiceInstaller(new AudioServiceConfigurationData()).Install(game);
        new AdaptiveMusicServiceInstaller(sounds.SceneMusic).Install(game);
    }
}
