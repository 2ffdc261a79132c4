using System.Diagnostics.CodeAnalysis;

namespace Engine;

public static class Life
{
    /// <summary>
    /// False for null and for what was destroyed. Every reference that is kept longer than a call is asked this way,
    /// since riders, sounds and strategies outlive scenes.
    /// </summary>
    public static bool IsAlive([NotNullWhen(true)] this object? thing) => thing switch
    {
        null => false,
        SceneObject one => !one.IsDestroyed,
        Component one => !one.IsDestroyed,
        _ => true,
    };
}
