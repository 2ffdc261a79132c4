using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// The textures that canvases are drawn with: all icons in one, the letters, and one large picture at a time. All are painted in the
/// background; those that are known beforehand are begun at once, and kept for the next start. The most urgent one is there for the
/// very first frame.
/// </summary>
internal sealed unsafe class Gallery : IGallery
{
    /// <summary>The number of an empty picture, for quads that show none: a driver would make their program anew for lack of one.</summary>
    public const int NoSheet = 0;

    private static readonly int FirstUnit = Units.Count; // those below belong to the world
    private const int IconsUnit = 0, LettersUnit = 1, SheetUnit = 2; // counted from there
    private const int MostIcons = 192;

    private readonly Graphics _graphics;
    private readonly GL _gl;
    private readonly Letters _letters;
    private readonly uint _icons, _none;
    private readonly Dictionary<Sprite, int> _layers = [];
    private readonly Dictionary<Sprite, Picture> _large = [];
    private readonly Dictionary<Sprite, Task<Picture>> _painting = [];
    private readonly List<uint> _sheets = [];
    private Vector2 _window;

    /// <summary>Waits for pictures that are still being painted, in place of leaving them out for a while.</summary>
    public bool IsPatient { get; set; }

    public Gallery(Graphics graphics, Letters letters, Interface its, MakingCache? cache)
    {
        _graphics = graphics;
        _gl = graphics.Gl;
        _letters = letters;
        Activate(IconsUnit);
        _icons = TextureLayers.Make(_gl, Sprite.IconSize, MostIcons);
        Smooth(TextureTarget.Texture2DArray);
        Activate(LettersUnit);
        Hang(letters);
        Activate(SheetUnit);
        _none = graphics.Texture(InternalFormat.Rgba8, 3, 3, PixelFormat.Rgba, PixelType.UnsignedByte, GLEnum.LinearMipmapLinear);
        graphics.MakeLevels(InternalFormat.Rgba8, 3, 3, PixelFormat.Rgba, PixelType.UnsignedByte);

        foreach (var (turn, one) in its.Known.Where(static one => one.Recipe != null).Index())
            _painting[one] = turn == 0 ? Task.FromResult(one.Fetch(cache, its.Stamp)) : Task.Run(() => one.Fetch(cache, its.Stamp));
    }

    /// <summary>The large pictures that this frame shows, in the order in which it comes to them.</summary>
    public ReadOnlySpan<uint> Sheets => CollectionsMarshal.AsSpan(_sheets);

    public void Begin(Vector2 window)
    {
        _sheets.Clear();
        _sheets.Add(_none);
        _window = window;
        _graphics.Backdrop.Begin();
        TakeFinished();
    }

    public void Bind(uint program)
    {
        _gl.UseProgram(program);
        ReadOnlySpan<string> names = ["icons", "letters", "sheet"];
        for (var i = 0; i < names.Length; i++) _gl.Uniform1(_gl.GetUniformLocation(program, names[i]), FirstUnit + i);
    }

    /// <summary>Icons, letters and the world keep their units; only the large pictures take turns.</summary>
    public void Use(int sheet)
    {
        Bind(SheetUnit, TextureTarget.Texture2D, _sheets[sheet]);
        _gl.ActiveTexture(TextureUnit.Texture0);
    }

    public (bool IsIcon, int Number)? Place(Sprite sprite)
    {
        if (_layers.TryGetValue(sprite, out var layer)) return (true, layer);
        if (sprite.Live is { } live) return (false, Number(live));
        if (_large.TryGetValue(sprite, out var picture)) return (false, Number(picture));
        if (sprite.Recipe == null) return null;
        if (!_painting.ContainsKey(sprite)) Begin(sprite);
        if (!IsPatient) return null;
        _painting[sprite].Wait();
        TakeFinished();
        return Place(sprite);
    }

    public int World(float blur, Rect hidden)
    {
        const float Least = 0.5f; // of a pixel: what rounding may take away
        var hidesAll = hidden is { X: <= Least, Y: <= Least } && hidden.Right >= _window.X - Least && hidden.Bottom >= _window.Y - Least;
        return Number(_graphics.Backdrop.Show(_window, blur, hidesAll));
    }

    public ref readonly Letters.Letter Letter(char character) => ref _letters[character];

    private void Hang(Letters letters)
    {
        const int Width = Letters.Width, Height = Letters.Height;
        uint sheet;
        fixed (byte* pixels = letters.Pixels)
            sheet = _graphics.Texture(InternalFormat.R8, Width, Height, PixelFormat.Red, PixelType.UnsignedByte, GLEnum.LinearMipmapLinear, pixels);
        _graphics.MakeLevels(InternalFormat.R8, Width, Height, PixelFormat.Red, PixelType.UnsignedByte);
        _graphics.Shrink(sheet, Width, Height);
    }

    private void Begin(Sprite sprite) => _painting[sprite] = Task.Run(sprite.CreateReadableTexture);

    private static bool IsIcon(Sprite sprite) => sprite is { Width: Sprite.IconSize, Height: Sprite.IconSize, Live: null };

    private void TakeFinished()
    {
        if (_painting.Count == 0) return;
        foreach (var (sprite, task) in _painting.ToArray())
        {
            if (!task.IsCompleted) continue;
            _painting.Remove(sprite);
            if (IsIcon(sprite)) Hang(sprite, task.Result);
            else _large[sprite] = task.Result;
        }
    }

    /// <summary>Puts an icon among the others, with all its smaller copies.</summary>
    private void Hang(Sprite sprite, Picture picture)
    {
        if (_layers.Count == MostIcons) throw new InvalidOperationException($"There is no room for the icon {sprite.Name}.");
        var layer = _layers.Count;
        _graphics.AwaitOthers();
        Bind(IconsUnit, TextureTarget.Texture2DArray, _icons);
        TextureLayers.Fill(_gl, layer, picture);
        _layers[sprite] = layer;
    }

    private int Number(Picture picture)
    {
        _gl.ActiveTexture(TextureUnit.Texture0);
        return Number(_graphics.Texture(picture));
    }

    private int Number(uint texture)
    {
        var known = _sheets.IndexOf(texture);
        if (known >= 0) return known;
        _sheets.Add(texture);
        return _sheets.Count - 1;
    }

    private void Bind(int unit, TextureTarget target, uint texture)
    {
        Activate(unit);
        _gl.BindTexture(target, texture);
    }

    private void Activate(int unit) => _gl.ActiveTexture(TextureUnit.Texture0 + FirstUnit + unit);

    private void Smooth(TextureTarget target)
    {
        _gl.TexParameter(target, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapLinear);
        _gl.TexParameter(target, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        _gl.TexParameter(target, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        _gl.TexParameter(target, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
    }
}
