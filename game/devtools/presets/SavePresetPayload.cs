namespace Kestrum.Modules.Saves;

/// <summary>A preset as it lies on disk. The default one stands for a preset that is not there.</summary>
public readonly record struct SavePresetPayload(SavePresetEntry? Entry, byte[]? Data)
{
    /// <summary>The bundle in it, inflated if need be; null when there is nothing in it.</summary>
    public byte[]? Open() => Entry == null || Data is null or [] ? null : Entry.Gzip ? GZipCodec.Decompress(Data) : Data;
}
