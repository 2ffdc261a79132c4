namespace Kestrum.Modules.Saves;

/// <summary>An object as it stands in a file: a class name and named values. Nothing of the game is made for it.</summary>
internal sealed record StoredObject(string Class, string[] Members, object?[] Values)
{
    public object? this[string member] => Has(member, out var value) ? value : null;

    public bool Has(string member, out object? value)
    {
        var index = Array.IndexOf(Members, member);
        value = index < 0 ? null : Values[index];
        return index >= 0;
    }
}
