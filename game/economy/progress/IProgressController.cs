namespace GameModules.ResourceSpending;

/// <summary>Decides which spend areas of a scene are open.</summary>
public interface IProgressController : IDisposable
{
    /// <summary>Comes with every <see cref="Open"/>, whatever that then does.</summary>
    event Action? OnProgressChanged;

    void Initialize();

    /// <summary>Takes over the areas of a scene that has just started.</summary>
    void Build(IEnumerable<SpendArea> areas);

    /// <summary>Shows the areas that can be paid and hides the others.</summary>
    void Play();

    /// <summary>Builds what was paid but did not come to stand before the game was closed.</summary>
    void FinishPaid();

    /// <summary>Lets an area be paid as soon as all before it are complete.</summary>
    void Open(SpendAreaData data);
}
