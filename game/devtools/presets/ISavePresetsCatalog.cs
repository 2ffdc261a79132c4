namespace Kestrum.Modules.Saves;

public interface ISavePresetsCatalog
{
    IReadOnlyList<SavePresetEntry> GetAll();

    /// <summary>Empty when there is no such preset.</summary>
    SavePresetPayload Load(string id);
}

/// <summary>The presets that come with the game.</summary>
public interface IBuiltInSavePresetsCatalog : ISavePresetsCatalog;

/// <summary>The presets that were captured on this computer.</summary>
public interface IUserSavePresetsCatalog : ISavePresetsCatalog
{
    /// <summary>Takes the place of one with the same id.</summary>
    void Save(SavePresetEntry entry, byte[] data);

    void Delete(string id);
}
