using System.Globalization;

namespace Engine;

/// <summary>Values of single objects, which are found by their names.</summary>
internal static class ObjectValues
{
    public static void Teach(PlayWords words)
    {
        words.ValueOf("count", (stage, kind) => Count(stage.World.Root, kind).ToString(CultureInfo.InvariantCulture));
        words.ValueOf("of", (stage, path) =>
        {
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

    private static int Count(SceneObject one, string kind)
    {
        if (one.IsStored || !one.IsActive) return 0;
        var count = 0;
        foreach (var component in one.Components)
            if (IsA(component.GetType(), kind)) count++;
        foreach (var child in one.Children) count += Count(child, kind);
        return count;
    }

    private static bool IsA(Type? type, string kind) => type != null && (type.Name == kind || IsA(type.BaseType, kind));

    private static string? Read(SceneObject one, string property)
    {
        foreach (var thing in (object[])[.. one.Components, one])
            if (thing.GetType().GetProperty(property) is { } found) return Text(found.GetValue(thing));
        return null;
    }
}
