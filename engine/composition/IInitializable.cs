namespace Engine;

/// <summary>Started by its container, in the order of binding, when everything that exists at once has been created.</summary>
public interface IInitializable
{
    void Initialize();
}
