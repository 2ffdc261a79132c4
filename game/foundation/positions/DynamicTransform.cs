namespace GameCore.GameModules.DynamicTransform;

public sealed class DynamicTransform(SceneObject trackedTransform) : IDynamicPosition
{
    public Vector3 Position => trackedTransform.Position;
}
