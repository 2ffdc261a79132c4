/*
 * Holds an object's own position, local rotation and local scale, so that ApplyTo can write them
 * back after the object has been moved.
 */
namespace GameCore.Feel;

internal readonly record struct TransformSnapshot(Vector3 OwnPosition, Quaternion LocalRotation, Vector3 LocalScale)
{
    public TransformSnapshot(SceneObject one) : this(one.OwnPosition, one.LocalRotation, one.LocalScale) { }

    public void ApplyTo(SceneObject one)
    {
        one.OwnPosition = OwnPosition;
        one.LocalRotation = LocalRotation;
        one.LocalScale = LocalScale;
    }
}
