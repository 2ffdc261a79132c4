namespace Kestrum.Features.UIChain;

/// <summary>How an element gets along with others: beneath all, alone on top, or together with the one below it.</summary>
public enum ChainSegmentCategory : byte { Background = 0, Overlay = 100, Additive = 200 }
