namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Something pretty on a horse. Angles are degrees.</summary>
public readonly record struct Finery(Template Template, string Bone, Vector3 Position, Vector3 Rotation)
{
    /// <summary>As it is stored.</summary>
    public HorseAccessoryProperty ToProperty() => new() { AccessoryID = Template.Name, Bone = Bone, PositionOffset = Position, RotationOffset = Rotation };
}
