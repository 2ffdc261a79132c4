namespace Content.Art.Horses;

/// <summary>Coats, patterns and noises stay on disk: the graphics card has its own copies, and hardly anybody else looks at their pixels.</summary>
internal sealed class KeptCoats(MakingCache cache, string stamp)
{
    /// <param name="body">Shared by all that have to be painted now.</param>
    public Picture Get(string id, Lazy<Modelled> body)
    {
        if (cache.Has(NameOf(id), stamp)) return OnDisk(id);
        var pixels = Fetch(id, body);
        return cache.Has(NameOf(id), stamp) ? OnDisk(id) : new(Sheet.Size, Sheet.Size, pixels);
    }

    private static string NameOf(string id) => $"art/coats/{id}";

    private Picture OnDisk(string id) => Picture.Lent(Sheet.Size, Sheet.Size, () => Fetch(id, new(static () => new())));

    private byte[] Fetch(string id, Lazy<Modelled> body) => cache.Get(
        NameOf(id),
        stamp,
        static reader => reader.ReadBytes(Sheet.Size * Sheet.Size * 4),
        static (writer, pixels) => writer.Write(pixels),
        () => body.Value.Paint(id));
}
