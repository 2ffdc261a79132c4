using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Something on the graphics card that goes when nobody knows it any more.</summary>
internal sealed class Handle(Graphics graphics, uint id, Action<GL, uint> delete)
{
    public uint Id => id;

    public void Delete(GL gl) => delete(gl, id);

    ~Handle() => graphics.Drop(this); // only the main thread may talk to the card
}
