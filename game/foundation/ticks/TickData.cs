namespace Kestrum.Modules.Core.TickService;

/// <summary>A frame has begun. The first figure follows the speed of the game, the second does not.</summary>
public readonly record struct TickData(float Delta, float DeltaRealTime);
