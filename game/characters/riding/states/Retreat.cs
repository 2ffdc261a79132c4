namespace GameCore.Gameplay.AI.States;

/// <summary>Where a standing horse goes to be out of the way, and why it stood.</summary>
internal readonly record struct Retreat(Vector3 Room, Standing Why);
