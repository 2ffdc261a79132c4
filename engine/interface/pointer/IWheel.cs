namespace Engine;

public interface IWheel : IPointerTarget
{
    void Wheel(PointerEvent pointer);
}
