namespace Engine;

/// <summary>Binds what one module consists of. On a template, a component that is one gives each copy a container of its own.</summary>
public interface IInstaller
{
    void Install(Container container);
}
