namespace Kestrum.Modules.Saves;

public sealed class SavePresetsInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<ISaveFilesBundle, RunningGameBundle>();
        container.BindMade<IBuiltInSavePresetsCatalog>(_ => StreamingAssetsSavePresetsCatalog.BesideProgram());
        container.BindMade<IUserSavePresetsCatalog>(game => PersistentSavePresetsCatalog.Inside(game.Get<Host>().DataFolder));
        container.Bind<ISavePresetsService, SavePresetsService>();
    }
}
