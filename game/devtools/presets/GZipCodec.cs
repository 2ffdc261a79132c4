/*
 * Packs bytes with gzip and unpacks them again, refusing what is damaged or incomplete with a
 * BadPresetException. Decompress inflates first and then compares the result with the length that
 * the packed bytes state at their end.
 */
using System.Buffers.Binary;
using System.IO.Compression;

namespace Kestrum.Modules.Saves;

public static class GZipCodec
{
    /// <summary>
    /// A gzip header of 10 bytes and a trailer of 8.
    /// </summary>
    private const int ShortestFile = 18;

    public static byte[] Compress(byte[] plain)
    {
        // Empty stays empty both ways. Decompress would refuse a packed stream that holds nothing.
        if (plain.Length == 0) return [];
        using var packed = new MemoryStream();
        // The packer must be disposed before ToArray, because only then are the last block and the
        // trailer written.
        using (var packer = new GZipStream(packed, CompressionLevel.Fastest)) packer.Write(plain);
        return packed.ToArray();
    }

    public static byte[] Decompress(byte[] packed)
    {
        if (packed.Length == 0) return [];
        var plain = Inflate(packed);
        if (plain.Length == 0 || !EndsWithLength(packed, plain.Length)) throw new BadPresetException("The packed file is cut short.");
        return plain;
    }

    /// <summary>A file that is cut short inflates without complaint. Only a whole one says in its last bytes how much it held.</summary>
    private static bool EndsWithLength(byte[] packed, int length) =>
        packed.Length >= ShortestFile && BinaryPrimitives.ReadInt32LittleEndian(packed.AsSpan()[^sizeof(int)..]) == length;

    private static byte[] Inflate(byte[] packed)
    {
        using var inflater = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        using var plain = new MemoryStream();
        var piece = new byte[16 * 1024];
        try
        {
            while (inflater.Read(piece) is > 0 and var count)
            {
                // Checks the size that the piece would lead to before it is stored, so a small
                // file that inflates hugely is stopped on the way and not at its end.
                SaveBundle.CheckSize(plain.Length + count);
                plain.Write(piece, 0, count);
            }
        }
        catch (InvalidDataException error) { throw new BadPresetException("The packed file is damaged.", error); }
        return plain.ToArray();
    }
}
