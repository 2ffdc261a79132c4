namespace GameModules.InteractableSystem;

/// <summary>The speed between two neighbouring waypoints.</summary>
public sealed record PathSpeedNode(int IndexFrom, int IndexTo, SpeedNode Motion);
