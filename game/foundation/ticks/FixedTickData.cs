namespace Kestrum.Modules.Core.TickService;

/// <summary>A physics step has been made. <paramref name="DeltaRealTime"/> is the physics clock, not the length of the step.</summary>
public readonly record struct FixedTickData(float Delta, float DeltaRealTime);
