namespace Kestrum.Modules.Core.TickService;

/// <summary>A physics step was made. The first figure follows the speed of the game, the second is the time at which the step began.</summary>
internal readonly record struct FixedTickData(float Delta, float DeltaRealTime);
