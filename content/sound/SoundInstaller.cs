/*
 * Binds the game's sounds and installs the audio, asset and music services on top of a SoundBank
 * that the container must already provide.
 */
namespace Content.Sounds;

/// <summary>What sounds in the running game.</summary>
public sealed class SoundInstaller : IInstaller
{
    public void Install(Container game)
    {
        var bank = game.Get<SoundBank>();
        var sounds = new GameSounds(bank);
        game.BindExisting(sounds);
        game.BindExisting(new ClickSounds(sounds.Interface("button-down"), sounds.Interface("toggle-on"), sounds.Interface("toggle-off")));
        new AudioServiceInstaller(new AudioServiceConfigurationData()).Install(game);
        // Assets are looked up by sound name, and the bank throws on a name it does not know.
        new AssetProviderInstaller(name => bank[name]).Install(game);
        new AdaptiveMusicServiceInstaller(sounds.SceneMusic).Install(game);
    }
}
