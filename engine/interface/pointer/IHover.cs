namespace Engine;

public interface IHover : IPointerTarget
{
    void PointerCame();

    void PointerLeft();
}
