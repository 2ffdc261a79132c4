/// <summary>How something is held: its place, turn and size below its parent.</summary>
public readonly record struct SpawnOffsets(Vector3 PositionOffset, Quaternion RotationOffset, Vector3 ScaleOffset)
{
    public SpawnOffsets() : this(default, Quaternion.Identity, Vector3.One) { }
}
