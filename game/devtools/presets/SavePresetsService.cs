/*
 * Lists the presets of both catalogs, applies one to the game and captures the game as a new user
 * preset. The lists are empty until Reload, and neither CaptureUser nor DeleteUser changes them,
 * so callers reload afterwards.
 */
namespace Kestrum.Modules.Saves;

public sealed class SavePresetsService(IBuiltInSavePresetsCatalog builtInCatalog, IUserSavePresetsCatalog userCatalog, ISaveFilesBundle bundle)
    : ISavePresetsService
{
    public IReadOnlyList<SavePresetInfo> BuiltIn { get; private set; } = [];
    public IReadOnlyList<SavePresetInfo> User { get; private set; } = [];
    public IReadOnlyList<SavePresetInfo> All => [.. BuiltIn, .. User];

    public void Reload()
    {
        // Emptied first: if the built-in catalog throws, both lists stay empty; if the user's
        // throws, the built-in ones remain.
        BuiltIn = User = [];
        BuiltIn = ListOf(SavePresetSource.BuiltIn);
        User = ListOf(SavePresetSource.User);
    }

    public bool Apply(SavePresetKey key, bool clearBeforeRestore)
    {
        // False means that there is no such preset or no data in it; the game is then left
        // untouched.
        if (CatalogOf(key.Source).Load(key.Id).Open() is not { } bytes) return false;
        bundle.Unpack(bytes, clearBeforeRestore);
        return true;
    }

    public SavePresetKey CaptureUser(string id, string title, bool gzip)
    {
        var bytes = bundle.Pack();
        // The entry's gzip flag has to match the bytes, since SavePresetPayload.Open inflates by
        // that flag alone.
        userCatalog.Save(SavePresetEntry.Of(id, title, gzip), gzip ? GZipCodec.Compress(bytes) : bytes);
        return new(SavePresetSource.User, id);
    }

    public void DeleteUser(string id) => userCatalog.Delete(id);

    private ISavePresetsCatalog CatalogOf(SavePresetSource source) => source == SavePresetSource.BuiltIn ? builtInCatalog : userCatalog;

    private SavePresetInfo[] ListOf(SavePresetSource source) =>
        [.. CatalogOf(source).GetAll().Select(entry => new SavePresetInfo(new(source, entry.Id), entry.Title, entry.File, entry.Gzip))];
}
