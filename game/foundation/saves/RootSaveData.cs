namespace Kestrum.Modules.Saves;

/// <summary>
/// A stored record: all its fields are kept, under their names and in their order, with everything that they hold. A new one
/// is what a player starts with. Every record class, and every class inside one, bears a <see cref="StoredAsAttribute"/>.
/// </summary>
[StoredAs("Kestrum.Modules.Saves.RootSaveData")]
public abstract class RootSaveData;
