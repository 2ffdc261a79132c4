using System.Numerics;

namespace Engine;

/// <summary>
/// Where the processor draws, a picture of a camera comes about like the window's: its light comes later, and its edges are smoothed
/// afterwards. All take this sheet in turns.
/// </summary>
internal sealed class PictureSheet(Graphics graphics)
{
    private PictureTarget? _drawn, _smoothed;
    private Vector2 _size;
    private int _finer;

    public uint Target => _drawn!.Drawn;

    public UnlitTarget Unlit { get; private set; } = null!;

    /// <param name="finer">So many pixels from side to side become one in the end.</param>
    public Vector2 Begin(Vector2 size, int finer)
    {
        if ((size, finer) == (_size, _finer)) return size * finer;
        (_size, _finer) = (size, finer);
        _drawn?.Delete();
        _smoothed?.Delete();
        Unlit?.Delete();
        size *= finer;
        _drawn = PictureTarget.Single(graphics, size, keepsDepths: true);
        _smoothed = finer > 1 ? PictureTarget.Single(graphics, size) : null;
        Unlit = new(graphics, _drawn, size);
        return size;
    }

    public void Finish(PictureTarget picture)
    {
        graphics.Retouch.Draw(_drawn!.Texture, (_smoothed ?? picture).Drawn, _size * _finer, Retouch.SmoothAlone);
        _smoothed?.CopyTo(picture);
    }
}
