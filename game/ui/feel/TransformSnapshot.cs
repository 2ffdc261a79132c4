/*
 * Holds an object's position, rotation and scale relative to its parent, so that ApplyTo can set
 * them together later.
 */
namespace GameCore.Feel;

public readonly record struct TransformSnapshot(Vector3 LocalPosition, Quaternion LocalRotation, Vector3 LocalScale)
{
    public TransformSnapshot(SceneObject one) : this(one.LocalPosition, one.LocalRotation, one.LocalScale) { }

    public void ApplyTo(SceneObject one) => (one.LocalPosition, one.LocalRotation, one.LocalScale) = (LocalPosition, LocalRotation, LocalScale);
}
