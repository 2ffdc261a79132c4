namespace Engine;

/// <summary>Moves once in every frame, before the components' steps, for as long as it has somewhere to go.</summary>
internal interface IMover
{
    void Move(float seconds);
}
