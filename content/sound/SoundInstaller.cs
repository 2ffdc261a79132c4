using GameCore.Gameplay.Audio;

namespace Content.Sounds;

/// <summary>What sounds in the running game.</summary>
public sealed class SoundInstaller : IInstaller
{
    public void Install(Container game)
    {
        var bank = game.Get<SoundBank>();
        var sounds = new GameSounds(bank);
        game.BindExisting(sounds);
        new AudioServiceInstaller(new AudioServiceConfigurationData()).Install(game);
        new AssetProviderInstaller(name => bank[name]).Install(game);
        new AdaptiveMusicServiceInstaller(sounds.SceneMusic).Install(game);
    }
}
