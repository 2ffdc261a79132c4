/*
 * Renders one emblem afresh at each width as PNG bytes, then wraps these unchanged in two
 * containers built in memory, first the icns, then the ico.
 */
#:project ../content/Content.csproj
#:property PublishAot=false

// Paints the game's emblem into the files in which Windows and macOS look for a program's icon. Only needed when it has changed.
// From the top folder: dotnet run tools/make-icons.cs
using System.Buffers.Binary;
using System.Text;
using Content.Interface;
using Engine;

// What a Mac calls a picture of each width.
(int Width, string Name)[] macs = [(32, "ic11"), (64, "ic12"), (128, "ic07"), (256, "ic08"), (512, "ic09"), (1024, "ic10")];
// No width may exceed 256, as an ico entry keeps it in one byte.
int[] windows = [16, 24, 32, 48, 64, 256];

File.WriteAllBytes("app/desktop/Willowbend.icns", ForMac([.. macs.Select(one => (one.Name, Paint(one.Width)))]));
File.WriteAllBytes("app/desktop/Willowbend.ico", ForWindows([.. windows.Select(width => (width, Paint(width)))]));

static byte[] Paint(int width)
{
    var file = Path.GetTempFileName();
    new Sprite("emblem", Icon.Horse.Sprite.Recipe, width, width).CreateReadableTexture().Save(file);
    var png = File.ReadAllBytes(file);
    File.Delete(file);
    return png;
}

static byte[] ForMac((string Name, byte[] Png)[] pictures)
{
    const int head = 8;
    using var file = new MemoryStream();
    // The total counts this header too: pictures of 100 and 200 bytes give 8 + 108 + 208 = 324.
    Write("icns", head + pictures.Sum(one => head + one.Png.Length));
    foreach (var (name, png) in pictures)
    {
        Write(name, head + png.Length);
        file.Write(png);
    }
    return file.ToArray();

    // Names must be four ASCII characters, or the 8 bytes counted in head no longer hold.
    void Write(string name, int length)
    {
        var number = new byte[sizeof(int)];
        BinaryPrimitives.WriteInt32BigEndian(number, length);
        file.Write(Encoding.ASCII.GetBytes(name));
        file.Write(number);
    }
}

static byte[] ForWindows((int Width, byte[] Png)[] pictures)
{
    const int head = 6, entry = 16;
    const short icon = 1, planes = 1, bits = 32;
    using var file = new MemoryStream();
    using var writer = new BinaryWriter(file);
    // The elements must stay short: as int each would take four bytes, and the header would
    // outgrow its 6.
    foreach (var number in (short[])[0, icon, (short)pictures.Length]) writer.Write(number);
    // Pictures follow all entries, so with six the first starts at 6 + 16 * 6 = 102.
    var place = head + entry * pictures.Length;
    foreach (var (width, png) in pictures)
    {
        writer.Write([(byte)width, (byte)width, 0, 0]); // 256 is written as 0
        writer.Write(planes);
        writer.Write(bits);
        writer.Write(png.Length);
        writer.Write(place);
        place += png.Length;
    }
    // Same order as the entries, whose offsets were summed that way.
    foreach (var (_, png) in pictures) writer.Write(png);
    return file.ToArray();
}
