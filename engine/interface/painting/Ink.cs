namespace Engine;

/// <summary>The programs that draw quads: each can do what those before it can, and takes longer.</summary>
internal enum Ink
{
    /// <summary>For panels.</summary>
    Plain,

    /// <summary>Also for letters, icons and pictures.</summary>
    Usual,

    /// <summary>For everything.</summary>
    Rare,
}
