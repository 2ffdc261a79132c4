/*
 * Binds the presets service and what it is built from: the running game's bundle, the built-in
 * catalog from the given delegate, and a user catalog inside the host's data folder.
 */
namespace Kestrum.Modules.Saves;

/// <param name="builtIn">The presets that come with the game.</param>
public sealed class SavePresetsInstaller(Func<IBuiltInSavePresetsCatalog> builtIn) : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<ISaveFilesBundle, RunningGameBundle>();
        container.BindMade(_ => builtIn());
        container.BindMade<IUserSavePresetsCatalog>(game => PersistentSavePresetsCatalog.Inside(game.Get<Host>().DataFolder));
        container.Bind<ISavePresetsService, SavePresetsService>();
    }
}
