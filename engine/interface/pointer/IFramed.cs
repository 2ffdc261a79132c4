namespace Engine;

/// <summary>Is told when the frame of the keys comes to its object, or to a control on it.</summary>
public interface IFramed
{
    void FrameCame();
}
