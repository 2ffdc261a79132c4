namespace Kestrum.Features.UIChain;

/// <summary>Decides, once a frame, which elements may be seen.</summary>
public interface IUIChainService
{
    /// <summary>No screen covers the game.</summary>
    bool IsRunningInBackground { get; }

    void Initialize();

    /// <summary>Forgets every element, and leaves them as they are.</summary>
    void Reset();

    void AddSegment(ChainSegment segment);

    void RemoveSegment(ChainSegment segment);

    List<UIChainDebugEntry> GetDebugSnapshot();
}
