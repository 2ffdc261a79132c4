namespace GameCore.GameModules.DynamicTransform;

internal sealed class DynamicTransform(SceneObject trackedTransform) : IDynamicPosition
{
    public Vector3 Position => trackedTransform.Position;
}
