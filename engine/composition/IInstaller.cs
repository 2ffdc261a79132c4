namespace Engine;

/// <summary>Binds what one module consists of. On a template, a component that is one gives each copy a container of its own.</summary>
public interface IInstaller
{
    void Install(Container container);
}

public static class Installing
{
    /// <summary>In their order.</summary>
    public static void Install(this Container container, params ReadOnlySpan<IInstaller> installers)
    {
        foreach (var installer in installers) installer.Install(container);
    }
}
