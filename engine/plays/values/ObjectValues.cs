/*
 * Answers questions about objects and components by reflection, with names taken from the play.
 * One value counts the active components of a kind, the other reads a property of an object that
 * WorldText finds. Text writes such a value the same way in every culture, and WorldText.Details
 * uses it too.
 */
using System.Globalization;

namespace Engine;

/// <summary>Values of single objects, which are found by their names. An object may be missing; a kind or a property that is unknown is a mistake.</summary>
internal static class ObjectValues
{
    /// <summary>
    /// Looking through the assemblies is slow, so it is done once, when a count is first zero.
    /// Assemblies loaded after that are not in the set.
    /// </summary>
    private static readonly Lazy<HashSet<string>> Kinds = new(() => [.. ComponentTypes().Select(static type => type.Name)]);

    public static void Teach(PlayWords words)
    {
        words.ValueOf("count", (stage, kind) =>
        {
            var count = Count(stage.World.Root, kind);
            // Only a zero needs this check, since a component that was found proves that its kind
            // exists. It tells a misspelt kind from one that is absent now.
            if (count == 0 && !Kinds.Value.Contains(kind)) throw new ArgumentException($"There is no component {kind}.");
            return count.ToString(CultureInfo.InvariantCulture);
        });
        words.ValueOf("of", (stage, path) =>
        {
            // The last dot divides, so names may hold dots: Door.Left.IsOpen reads IsOpen of
            // Door.Left. Without a dot, or with nothing before it, the value is null.
            var dot = path.LastIndexOf('.');
            return dot > 0 && WorldText.Find(stage.World, path[..dot]) is { } one ? Read(one, path[(dot + 1)..]) : null;
        });
    }

    public static string Text(object? value) => value switch
    {
        null => "nothing",
        bool flag => flag ? "yes" : "no",
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        _ => value.ToString() ?? "",
    };

    /// <summary>
    /// An inactive or stored object counts as zero together with all below it.
    /// </summary>
    private static int Count(SceneObject one, string kind)
    {
        if (one.IsStored || !one.IsActive) return 0;
        var count = 0;
        foreach (var component in one.Components)
            if (IsA(component.GetType(), kind)) count++;
        foreach (var child in one.Children) count += Count(child, kind);
        return count;
    }

    /// <summary>
    /// Only the engine and the libraries that refer to it directly can define components here, so
    /// the types of others are not loaded.
    /// </summary>
    private static IEnumerable<Type> ComponentTypes()
    {
        var engine = typeof(Component).Assembly;
        return AppDomain.CurrentDomain.GetAssemblies()
            .Where(library => !library.IsDynamic) // it may still be in the making
            .Where(library => library == engine || library.GetReferencedAssemblies().Any(used => used.Name == engine.GetName().Name))
            .SelectMany(static library => library.GetTypes())
            .Where(typeof(Component).IsAssignableFrom);
    }

    /// <summary>
    /// Climbs the base classes, so a component also counts for each kind it derives from.
    /// Interfaces are not looked at.
    /// </summary>
    private static bool IsA(Type? type, string kind) => type != null && (type.Name == kind || IsA(type.BaseType, kind));

    private static string Read(SceneObject one, string property)
    {
        // The components come first and the object last, so a property of a component hides one of
        // the same name on the object.
        foreach (var thing in (object[])[.. one.Components, one])
            if (thing.GetType().GetProperty(property) is { } found) return Text(found.GetValue(thing));
        throw new ArgumentException($"{one.Path} has no property {property}.");
    }
}
