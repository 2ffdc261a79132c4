namespace Kestrum.Modules.Saves;

/// <summary>A row of a manifest.</summary>
/// <param name="File">A name inside the manifest's folder.</param>
public sealed record SavePresetEntry(string Id = "", string Title = "", string File = "", bool Gzip = false)
{
    public static SavePresetEntry Of(string id, string title, bool gzip) => new(id, title, gzip ? $"{id}.bin.gz" : $"{id}.bin", gzip);
}
