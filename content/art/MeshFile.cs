using Content.Art.Shapes;

namespace Content.Art;

/// <summary>Meshes that were made once, with the fewer triangles that do for a shadow, and for things from afar.</summary>
internal static class MeshFile
{
    private const float ShadowOff = 0.03f, FarOff = 0.015f, LeavesOff = 0.1f; // metres by which a simpler one may lie beside the surface
    private const float Tree = 3; // metres that it reaches at least
    private const float Unnoticed = 2; // times as far off as anything else: nobody knows how each leaf of a tree lay
    private const float Unlike = 0.15f, UnlikeLeaves = 0.6f;

    private static readonly string Stamp = Recipes.Stamp("art/MeshFile", "art/shapes/Simpler");

    /// <param name="haveBones">Else there may be trees among them.</param>
    public static Mesh[] Get(MakingCache cache, string name, string stamp, Func<Mesh[]> make, bool haveBones = true)
    {
        return cache.Get(name, Stamp + stamp, Read, Write, Make);

        Mesh[] Make()
        {
            var meshes = make();
            Parallel.ForEach(meshes, mesh => Simplify(mesh, haveBones));
            return meshes;
        }
    }

    private static void Simplify(Mesh mesh, bool hasBones)
    {
        var isTree = !hasBones && mesh.Reach > Tree // and the wind moves most of it
            && mesh.Vertices.Count(static vertex => (byte)vertex.Skin > 0) > mesh.Vertices.Length / 2;
        mesh.Shadow = Simpler.Indices(mesh, isTree ? LeavesOff : ShadowOff);
        if (hasBones) return; // a face is known from afar, and a coat is painted from corner to corner
        mesh.Far = isTree
            ? (LeavesOff / Unnoticed, Simpler.Indices(mesh, LeavesOff, UnlikeLeaves))
            : (FarOff, Simpler.Indices(mesh, FarOff, Unlike));
    }

    private static Mesh[] Read(BinaryReader reader)
    {
        var meshes = new Mesh[reader.ReadInt32()];
        for (var i = 0; i < meshes.Length; i++) meshes[i] = Mesh.Read(reader);
        return meshes;
    }

    private static void Write(BinaryWriter writer, Mesh[] meshes)
    {
        writer.Write(meshes.Length);
        foreach (var mesh in meshes) mesh.Write(writer);
    }
}
