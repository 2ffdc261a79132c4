using System.Numerics;

namespace Engine;

/// <summary>
/// Named values that any number of views can share: a colour, a vector, a number or a picture each. A new material is
/// neutral: plain white, without pattern, noise or edge light. See <see cref="MaterialValue"/> for what the names do.
/// </summary>
public sealed class Material
{
    private static readonly string[] Names = [.. Enum.GetNames<MaterialValue>().Select(name => $"_{name}")];

    private readonly Vector4[] _values = new Vector4[Names.Length];
    private readonly Picture?[] _pictures = new Picture?[Names.Length];

    public Material(string name = "Material")
    {
        Name = name;
        _values[(int)MaterialValue.Coat1Alpha] = Vector4.One;
        _values[(int)MaterialValue.MainTex_ST] = new(1, 1, 0, 0);
    }

    /// <summary>A copy with values of its own.</summary>
    public Material(Material template, string name) : this(name) => Copy(template);

    public string Name { get; set; }

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; }

    /// <summary>A colour, a vector, or a number in its first part. Names begin with an underscore.</summary>
    public Vector4 this[string name]
    {
        get => _values[Place(name)];
        set => this[(MaterialValue)Place(name)] = value;
    }

    public Vector4 this[MaterialValue which]
    {
        get => _values[(int)which];
        set
        {
            if (_values[(int)which] == value) return;
            _values[(int)which] = value;
            Version++;
        }
    }

    public void Set(string name, float value) => this[name] = new(value);

    /// <summary>Gives a value its picture. Without one it reads as its neutral colour.</summary>
    public void Set(string name, Picture? picture) => Set((MaterialValue)Place(name), picture);

    public void Set(MaterialValue value, Picture? picture)
    {
        if (_pictures[(int)value] == picture) return;
        _pictures[(int)value] = picture;
        Version++;
    }

    public Picture? PictureOf(string name) => _pictures[Place(name)];

    /// <summary>The line of the material texture that holds it in the picture with this number.</summary>
    internal (long Frame, int Line) Drawn { get; set; } = (-1, 0);

    internal void Copy(Material template)
    {
        template._values.CopyTo(_values, 0);
        template._pictures.CopyTo(_pictures, 0);
    }

    internal Picture? PictureOf(MaterialValue value) => _pictures[(int)value];

    private static int Place(string name) =>
        Array.IndexOf(Names, name) is >= 0 and var place ? place : throw new ArgumentException($"No material has a value {name}.");
}
