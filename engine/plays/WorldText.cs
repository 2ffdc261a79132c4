/*
 * Finds objects in the tree of a world and writes them as indented text. Of walks down from an
 * object with Write, one line for each object, and Details puts the readable properties of its
 * components before that same tree. The public Find searches twice, so an active object wins over
 * an inactive one that comes earlier. The written tree also shows stored objects, which Find
 * passes over.
 */
using System.Globalization;
using System.Reflection;
using System.Text;

namespace Engine;

/// <summary>The world, or one object, as text for people.</summary>
public static class WorldText
{
    /// <summary>The first object with this name, or this end of its path: one that is active if there is any.</summary>
    public static SceneObject? Find(World world, string name) => Find(world.Root, name, activeOnly: true) ?? Find(world.Root, name, activeOnly: false);

    public static string Of(SceneObject root)
    {
        var text = new StringBuilder();
        Write(text, root, 0);
        return text.ToString();
    }

    /// <summary>The object with everything that its components tell.</summary>
    public static string Details(SceneObject one)
    {
        var text = new StringBuilder(one.Path).AppendLine();
        foreach (var component in one.Components)
        {
            text.AppendLine($"  {component.GetType().Name}{(component.IsWorking ? "" : " (off)")}");
            foreach (var property in component.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public))
            {
                // What Component itself declares would come again under each component, so it is
                // left out.
                if (property.DeclaringType == typeof(Component) || !property.CanRead) continue;
                // An indexer needs arguments, and a by-ref-like value such as a span cannot be
                // boxed, so reflection cannot read either here.
                if (property.GetIndexParameters().Length > 0 || property.PropertyType.IsByRefLike) continue;
                // Reflection wraps what a getter throws. Its message then stands in place of the
                // value, and the other properties still follow.
                try { text.AppendLine($"    {property.Name} = {ObjectValues.Text(property.GetValue(component))}"); }
                catch (TargetInvocationException error) { text.AppendLine($"    {property.Name}: {error.InnerException?.Message}"); }
            }
        }
        return text.Append(Of(one)).ToString();
    }

    /// <summary>
    /// Goes depth first, a parent before its children. An object that is passed over hides its
    /// whole branch.
    /// </summary>
    private static SceneObject? Find(SceneObject one, string name, bool activeOnly)
    {
        if (one.IsStored || activeOnly && !one.IsActive) return null;
        // The slash put before the name makes whole steps match: Menu/Play fits Root/Menu/Play,
        // but not Root/SubMenu/Play.
        if (one.Name == name || name.Contains('/') && one.Path.EndsWith($"/{name}", StringComparison.Ordinal)) return one;
        foreach (var child in one.Children)
            if (Find(child, name, activeOnly) is { } found) return found;
        return null;
    }

    private static void Write(StringBuilder text, SceneObject one, int depth)
    {
        var place = one.Position;
        // Two blanks for each level. An inactive Door at depth 1 begins as "  Door (1.5, 0, -2)
        // off" in any culture.
        text.Append(' ', depth * 2).Append(one.Name)
            .Append(CultureInfo.InvariantCulture, $" ({place.X:0.##}, {place.Y:0.##}, {place.Z:0.##})");
        if (!one.Active) text.Append(" off");
        if (one.IsStored) text.Append(" stored");
        foreach (var component in one.Components) text.Append(' ').Append(component.GetType().Name);
        text.AppendLine();
        foreach (var child in one.Children) Write(text, child, depth + 1);
    }
}
