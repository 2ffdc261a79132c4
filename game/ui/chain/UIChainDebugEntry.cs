/*
 * Holds one element's state as GetDebugSnapshot found it; later changes do not show.
 */
namespace Kestrum.Features.UIChain;

public readonly record struct UIChainDebugEntry(string Name, float Order, bool IsWorking, bool IsDisplaying, ChainSegmentCategory Category);
