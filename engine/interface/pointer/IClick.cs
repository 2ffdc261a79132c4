namespace Engine;

public interface IClick : IPointerTarget
{
    /// <summary>Down and up again on the same thing.</summary>
    void Click(PointerEvent pointer);
}
