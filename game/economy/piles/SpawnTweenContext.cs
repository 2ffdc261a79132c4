namespace GameModules.ResourceSpending;

/// <summary>What a flight onto a pile is given. It has to make the call when the item lands.</summary>
public readonly record struct SpawnTweenContext(IResourceItem Item, Vector3 SpawnPoint, Vector3 TargetPosition, Quaternion TargetRotation, Action Call);
