/*
 * Records an object's parent-relative pose with Of and applies it below a given parent with Use,
 * which is how ItemTakeableBehavior puts a part back where it was.
 */
namespace GameModules.InteractableSystem.Stacking;

/// <summary>How an object lies below whoever holds it. Angles are degrees.</summary>
public sealed record ItemTransformPreset(SceneObject? Target)
{
    public Vector3 LocalPosition { get; init; }
    public Vector3 LocalEulerAngles { get; init; }
    public Vector3 Scale { get; init; } = Vector3.One;

    public static ItemTransformPreset Of(SceneObject target) => new(target)
    {
        LocalPosition = target.LocalPosition,
        LocalEulerAngles = Angles.Of(target.LocalRotation),
        Scale = target.LocalScale,
    };

    public void Use(SceneObject parent)
    {
        if (Target == null)
        {
            parent.World.Log.Error("[ItemTransformPreset] TargetObject is null");
            return;
        }
        // The parent comes first, because the local values set next are relative to it.
        Target.SetParent(parent);
        Target.LocalPosition = LocalPosition;
        Target.LocalRotation = Angles.Turn(LocalEulerAngles);
        Target.LocalScale = Scale;
    }
}
