namespace Kestrum.Features.UIChain;

/// <summary>The chain has decided for this frame.</summary>
internal readonly record struct UIChainUpdatedMessage;
