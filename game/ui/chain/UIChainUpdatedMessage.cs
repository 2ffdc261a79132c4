namespace Kestrum.Features.UIChain;

/// <summary>The chain has decided for this frame.</summary>
public readonly record struct UIChainUpdatedMessage;
