namespace GameCore.GameModules.DynamicTransform;

/// <summary>The middle of a few meshes.</summary>
internal sealed class DynamicMeshTransform(IReadOnlyList<View> renderers) : IDynamicPosition
{
    public Vector3 Position
    {
        get
        {
            var sum = Vector3.Zero;
            var count = 0;
            for (var i = 0; i < renderers.Count; i++)
            {
                if (renderers[i].Mesh is not { } mesh) continue;
                sum += renderers[i].Object.ToWorld((mesh.Low + mesh.High) / 2);
                count++;
            }
            return count == 0 ? default : sum / count;
        }
    }
}
