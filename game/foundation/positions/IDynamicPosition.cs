namespace GameCore.GameModules.DynamicTransform;

/// <summary>A point in the world that may move.</summary>
public interface IDynamicPosition
{
    Vector3 Position { get; }
}
