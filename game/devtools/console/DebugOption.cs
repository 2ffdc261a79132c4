/*
 * Turns the marked properties and methods of a page object into rows that a console can list,
 * show, edit and press. Of reads the page by reflection and makes one row for each public member
 * that carries an OptionAttribute, and the row keeps the page as the target of later calls. Text
 * reads the property anew each time, while TryWrite parses a typed text to the property's type,
 * checks it and only then sets it.
 */
using System.Reflection;

namespace Kestrum.DeveloperUtilities;

/// <summary>One row of the developer console: a value to see or to change, or something to do.</summary>
internal sealed class DebugOption
{
    private readonly object _page;
    private readonly OptionAttribute _about;
    /// <summary>
    /// The attribute goes on properties and methods only, so a row has exactly one of _value and
    /// _action, and IsAction tells which.
    /// </summary>
    private readonly PropertyInfo? _value;
    private readonly MethodInfo? _action;

    private DebugOption(object page, MemberInfo member, OptionAttribute about)
    {
        _page = page;
        _about = about;
        _value = member as PropertyInfo;
        _action = member as MethodInfo;
    }

    public string Category => _about.Category;
    public string Name => _about.Name;
    public int Lines => _about.Lines;
    public bool IsAction => _action != null;
    public bool CanWrite => _value is { CanWrite: true };

    /// <summary>
    /// An action has no value and gives an empty text, as does a property that is null.
    /// </summary>
    public string Text => _value?.GetValue(_page)?.ToString() ?? "";

    /// <summary>The rows of a page in their order.</summary>
    public static DebugOption[] Of(object page) =>
    [
        .. page.GetType().GetMembers().Select(member => (member, about: member.GetCustomAttribute<OptionAttribute>())).Where(one => one.about != null)
            .OrderBy(one => one.about!.Sort).Select(one => new DebugOption(page, one.member, one.about!)),
    ];

    /// <summary>
    /// Does nothing on a value row. The method is invoked without arguments, so a marked method
    /// must take none.
    /// </summary>
    public void Press() => _action?.Invoke(_page, null);

    /// <summary>False for a text that says nothing; the value then stays.</summary>
    public bool TryWrite(string text)
    {
        // A property without a setter is refused before its type is looked at, so such a row may
        // be of a type that Read does not know.
        if (!CanWrite || Read(text.Trim(), _value!.PropertyType) is not { } value) return false;
        _value.SetValue(_page, value);
        return true;
    }

    private object? Read(string text, Type type)
    {
        if (type == typeof(string)) return text;
        if (type == typeof(bool))
            return text.ToLowerInvariant() switch { "true" or "yes" or "on" or "1" => true, "false" or "no" or "off" or "0" => false, _ => null };
        // TryParse also takes numbers, even those that no member has, so IsDefined must turn these
        // away.
        if (type.IsEnum) return Enum.TryParse(type, text, ignoreCase: true, out var member) && Enum.IsDefined(type, member) ? member : null;
        if (type == typeof(int)) return int.TryParse(text, out var whole) && IsInRange(whole) ? whole : null;
        if (type != typeof(float)) throw new NotSupportedException($"The row \"{Name}\" is a {type.Name}, which the console cannot read.");
        // The decimal separator is that of the current culture.
        return float.TryParse(text, NumberStyles.Float, null, out var number) && IsInRange(number) ? number : null;
    }

    /// <summary>No range holds what is endless or no number.</summary>
    private bool IsInRange(double number) => number >= _about.Min && number <= _about.Max;
}
