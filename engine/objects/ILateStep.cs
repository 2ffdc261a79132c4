namespace Engine;

/// <summary>Work of a component after everything has moved and before the picture is taken.</summary>
public interface ILateStep
{
    void LateStep(float seconds);
}
