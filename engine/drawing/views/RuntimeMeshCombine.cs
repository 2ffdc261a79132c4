using System.Numerics;

namespace Engine;

/// <summary>
/// Makes one view for each material out of all that stands below its object: for things of many different parts that never
/// move. Parts with the same mesh are drawn together anyway.
/// </summary>
public sealed class RuntimeMeshCombine : Component
{
    public bool IsCombineOnStart { get; init; } = true;

    public void CombineMeshes()
    {
        if (!Matrix4x4.Invert(Object.Matrix, out var toHere)) return;
        var views = Object.All<View>().Where(view => view is { Enabled: true, Kind: ViewKind.Still, Mesh.Shapes: [] });
        foreach (var alike in views.GroupBy(view => (view.Worn, view.Tint, view.CastsShadow, view.ShadesGround)).Where(alike => alike.Count() > 1).ToList())
        {
            var whole = Mesh.Combine([.. alike.Select(view => (view.Mesh!, view.Object.Matrix * toHere))], Object.Name);
            foreach (var part in alike) part.Enabled = false;
            var (material, tint, castsShadow, shadesGround) = alike.Key;
            Object.AddChild("Combined").Add(new View(whole, material) { Tint = tint, CastsShadow = castsShadow, ShadesGround = shadesGround });
        }
    }

    protected override void OnStarted()
    {
        if (IsCombineOnStart) CombineMeshes();
    }
}
