/// <summary>Small things that are done to objects everywhere.</summary>
public static class ObjectExtensions
{
    public static void SetActive(this Component component) => component.Object.Active = true;

    public static void SetInactive(this Component component) => component.Object.Active = false;

    /// <summary>Hangs the object below another one, at its place and turned as it is.</summary>
    public static void SetToParent(this SceneObject one, SceneObject parent)
    {
        one.SetParent(parent);
        (one.LocalPosition, one.LocalRotation) = (default, Quaternion.Identity);
    }

    public static void SetToParentAndReset(this SceneObject one, SceneObject parent)
    {
        one.SetToParent(parent);
        one.LocalScale = Vector3.One;
    }

    public static void SetToParentAndOffSet(this SceneObject one, SceneObject parent, SpawnOffsets offsets)
    {
        one.SetParent(parent);
        (one.LocalPosition, one.LocalRotation, one.LocalScale) = (offsets.PositionOffset, offsets.RotationOffset, offsets.ScaleOffset);
    }
}
