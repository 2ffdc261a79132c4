namespace Engine;

/// <summary>Something to press or to set: the frame of the keys comes to it.</summary>
public interface IControl : IPointerTarget
{
    /// <summary>A press would do nothing right now, so the frame comes to it only when it is led there.</summary>
    bool IsIdle => false;

    /// <summary>What is on the screen is gone after a press, so the frame never comes to it by itself.</summary>
    bool Leaves => false;

    /// <summary>Whether it is set by the keys to the left and right, or by a press, which makes no step.</summary>
    bool Turn(int steps) => false;
}
