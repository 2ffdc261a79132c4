namespace GameModules.BreakableSystem;

/// <summary>Something that keeps its state under an id of its own.</summary>
public interface IBreakableSystemComponent
{
    string UniqueID { get; }

    void Initialize();

    void Save();

    void Load();
}
