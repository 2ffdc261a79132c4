using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Something on the graphics card that goes when nobody knows it any more, or sooner if whoever has it says so.</summary>
internal sealed class Handle(Graphics graphics, uint id, Action<GL, uint> delete)
{
    private bool _isGone;

    public uint Id => id;

    public void Delete()
    {
        if (_isGone) return;
        _isGone = true;
        delete(graphics.Gl, id);
    }

    ~Handle()
    {
        if (!_isGone) graphics.Drop(this); // only the main thread may talk to the card
    }
}
