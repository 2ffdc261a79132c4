using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Engine;

/// <summary>Writes pictures in full, and reads these as well as those that ship with the program: 256 colours, a byte for each pixel.</summary>
internal static class Png
{
    private const int Signature = 8, PaletteOf256 = 0x0803, InFull = 0x0806; // eight bits each, of red, green, blue and opacity

    public static Picture Read(Stream stream)
    {
        using var copy = new MemoryStream();
        stream.CopyTo(copy);
        var file = copy.ToArray();
        using var data = new MemoryStream();
        byte[] colors = [];
        var (width, height) = (0, 0);
        for (var at = Signature; at < file.Length;)
        {
            var length = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(at));
            var name = Encoding.ASCII.GetString(file, at + 4, 4);
            var content = file.AsSpan(at + 8, length);
            if (name == "IHDR")
            {
                (width, height) = (BinaryPrimitives.ReadInt32BigEndian(content), BinaryPrimitives.ReadInt32BigEndian(content[4..]));
                if (BinaryPrimitives.ReadInt16BigEndian(content[8..]) is not (PaletteOf256 or InFull))
                    throw new InvalidDataException("The PNG has neither a palette of 256 colours nor opacity.");
            }
            else if (name == "PLTE") colors = content.ToArray();
            else if (name == "IDAT") data.Write(content);
            at += length + 12;
        }
        data.Position = 0;
        return new(width, height, Unpack(data, colors, width, height));
    }

    /// <param name="colors">The palette, or none where the pixels are written in full.</param>
    private static byte[] Unpack(Stream data, byte[] colors, int width, int height)
    {
        using var unpacked = new ZLibStream(data, CompressionMode.Decompress);
        var (line, pixels) = (new byte[1 + width * (colors is [] ? 4 : 1)], new byte[width * height * 4]);
        var to = 0;
        for (var y = 0; y < height; y++)
        {
            unpacked.ReadExactly(line);
            if (line[0] != 0) throw new InvalidDataException("The lines of the PNG are filtered.");
            if (colors is [])
            {
                line.AsSpan(1).CopyTo(pixels.AsSpan(to));
                to += width * 4;
                continue;
            }
            foreach (var color in line.AsSpan(1))
            {
                colors.AsSpan(color * 3, 3).CopyTo(pixels.AsSpan(to));
                pixels[to + 3] = byte.MaxValue;
                to += 4;
            }
        }
        return pixels;
    }

    public static void Write(string path, ReadOnlySpan<byte> rgba, int width, int height)
    {
        using var data = new MemoryStream();
        using (var packed = new ZLibStream(data, CompressionLevel.Fastest, leaveOpen: true))
        {
            for (var line = 0; line < height; line++)
            {
                packed.WriteByte(0); // no filter
                packed.Write(rgba.Slice(line * width * 4, width * 4));
            }
        }
        using var file = File.Create(path);
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), height);
        header[8] = 8;
        header[9] = 6; // eight bits each of red, green, blue and opacity
        Chunk(file, "IHDR", header);
        Chunk(file, "IDAT", data.GetBuffer().AsSpan(0, (int)data.Length));
        Chunk(file, "IEND", []);
    }

    private static void Chunk(Stream file, string name, ReadOnlySpan<byte> data)
    {
        var chunk = new byte[data.Length + 12];
        BinaryPrimitives.WriteInt32BigEndian(chunk, data.Length);
        Encoding.ASCII.GetBytes(name, chunk.AsSpan(4));
        data.CopyTo(chunk.AsSpan(8));
        var crc = uint.MaxValue;
        foreach (var value in chunk.AsSpan(4, data.Length + 4))
        {
            crc ^= value;
            for (var bit = 0; bit < 8; bit++) crc = crc >> 1 ^ (0xEDB88320 & (uint)-(int)(crc & 1));
        }
        BinaryPrimitives.WriteUInt32BigEndian(chunk.AsSpan(data.Length + 8), ~crc);
        file.Write(chunk);
    }
}
