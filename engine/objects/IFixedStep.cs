namespace Engine;

/// <summary>Work of a component in every physics step.</summary>
public interface IFixedStep
{
    void FixedStep(float seconds);
}
