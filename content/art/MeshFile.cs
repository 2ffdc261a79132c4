namespace Content.Art;

internal static class MeshFile
{
    public static Mesh[] Read(BinaryReader reader)
    {
        var meshes = new Mesh[reader.ReadInt32()];
        for (var i = 0; i < meshes.Length; i++) meshes[i] = Mesh.Read(reader);
        return meshes;
    }

    public static void Write(BinaryWriter writer, Mesh[] meshes)
    {
        writer.Write(meshes.Length);
        foreach (var mesh in meshes) mesh.Write(writer);
    }
}
