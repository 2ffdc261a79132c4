namespace Kestrum.Features.UIChain.Core;

public interface IUIChainElement
{
    /// <summary>Not any more from the moment at which it begins to go.</summary>
    bool IsDisplaying { get; }
}
