using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// The textures that canvases are drawn with: all icons in one, the letters, and up to four large pictures at a time. What
/// needs a fifth one begins a new batch. All are painted in the background; those that are known beforehand are begun at once,
/// and kept for the next start. The most urgent one is there for the very first frame.
/// </summary>
internal sealed unsafe class Gallery : IGallery
{
    private static readonly int FirstUnit = Units.Count; // those below belong to the world
    private const int IconsUnit = 0, LettersUnit = 1, FirstSheetUnit = 2; // counted from there
    private const int Slots = 4, MostIcons = 192;

    /// <summary>Quads that can be drawn with the same large pictures.</summary>
    public struct Batch
    {
        public int Start;
        public InlineArray4<uint> Sheets;
    }

    private readonly Graphics _graphics;
    private readonly GL _gl;
    private readonly Letters _letters;
    private readonly uint _icons;
    private readonly Softened _world;
    private readonly Dictionary<Sprite, int> _layers = [];
    private readonly Dictionary<Sprite, Picture> _large = [];
    private readonly Dictionary<Sprite, Task<Picture>> _painting = [];
    private readonly List<Batch> _batches = [];
    private readonly uint[] _sheets = new uint[Slots];
    private int _used;
    private Vector2 _window;
    private float _blur;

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
        _world = new(graphics);

        foreach (var (turn, one) in its.Known.Where(static one => one.Recipe != null).Index())
            _painting[one] = turn == 0 ? Task.FromResult(one.Fetch(cache, its.Stamp)) : Task.Run(() => one.Fetch(cache, its.Stamp));
    }

    public IReadOnlyList<Batch> Batches => _batches;

    public void Begin(Vector2 window)
    {
        _batches.Clear();
        _window = window;
        _graphics.ShowsWorld = _graphics.HidesWorld = false;
        Open(0);
        TakeFinished();
    }

    public void Bind(uint program)
    {
        _gl.UseProgram(program);
        ReadOnlySpan<string> names = ["icons", "letters", "sheet0", "sheet1", "sheet2", "sheet3"];
        for (var i = 0; i < names.Length; i++) _gl.Uniform1(_gl.GetUniformLocation(program, names[i]), FirstUnit + i);
    }

    /// <summary>What comes now belongs to another canvas, from this quad on.</summary>
    public void Turn(int quad)
    {
        Close();
        Open(quad);
    }

    /// <summary>Keeps what has been drawn so far, if something shows it.</summary>
    public void Keep()
    {
        if (!_graphics.ShowsWorld || _graphics.Backdrop != null) return;
        _world.Keep(_blur);
        if (_graphics is { IsProcessor: true, HidesWorld: true }) _graphics.Backdrop = _graphics.Shown;
    }

    /// <summary>Icons, letters and the world keep their units; only the large pictures change places.</summary>
    public void Use(in Batch batch)
    {
        for (var slot = 0; slot < Slots; slot++)
            Bind(FirstSheetUnit + slot, TextureTarget.Texture2D, batch.Sheets[slot]);
        _gl.ActiveTexture(TextureUnit.Texture0);
    }

    public (bool IsIcon, int Number)? Place(Sprite sprite, int quad)
    {
        if (_layers.TryGetValue(sprite, out var layer)) return (true, layer);
        if (sprite.Live is { } live) return (false, Slot(live, quad));
        if (_large.TryGetValue(sprite, out var picture)) return (false, Slot(picture, quad));
        if (sprite.Recipe == null) return null;
        if (!_painting.ContainsKey(sprite)) Begin(sprite);
        if (!IsPatient) return null;
        _painting[sprite].Wait();
        TakeFinished();
        return Place(sprite, quad);
    }

    public int World(float blur, Rect hidden, int quad)
    {
        const float Least = 0.5f; // of a pixel: what rounding may take away
        _blur = blur;
        _graphics.ShowsWorld = true;
        _graphics.HidesWorld |= hidden is { X: <= Least, Y: <= Least } && hidden.Right >= _window.X - Least && hidden.Bottom >= _window.Y - Least;
        return Slot(_world.Texture(_window), quad);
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

    private int Slot(Picture picture, int quad)
    {
        _gl.ActiveTexture(TextureUnit.Texture0);
        return Slot(_graphics.Texture(picture), quad);
    }

    private int Slot(uint texture, int quad)
    {
        var slot = Array.IndexOf(_sheets, texture, 0, _used);
        if (slot >= 0) return slot;
        if (_used == Slots)
        {
            Turn(quad);
        }
        _sheets[_used] = texture;
        return _used++;
    }

    private void Open(int start)
    {
        _batches.Add(new() { Start = start });
        Array.Clear(_sheets);
        _used = 0;
    }

    private void Close() => _sheets.CopyTo(CollectionsMarshal.AsSpan(_batches)[^1].Sheets);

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
