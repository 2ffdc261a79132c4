namespace Engine;

public interface IDrag : IPointerTarget
{
    void DragBegan(PointerEvent pointer) { }

    void Dragged(PointerEvent pointer);

    void DragEnded(PointerEvent pointer) { }
}
