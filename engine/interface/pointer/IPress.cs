namespace Engine;

public interface IPress : IPointerTarget
{
    void PointerDown(PointerEvent pointer);

    /// <summary>Also when the pointer has left it meanwhile, or began to drag something else.</summary>
    void PointerUp(PointerEvent pointer);
}
