namespace Content.Scenes;

/// <summary>What a <see cref="Mark"/> is for. A plan writes it in small letters.</summary>
public enum MarkKind
{
    /// <summary>A price.</summary>
    Pay,

    /// <summary>Goods are fetched here.</summary>
    Take,

    /// <summary>Goods are brought here.</summary>
    Drop,

    /// <summary>Whoever works at the place stands here.</summary>
    Stand,

    /// <summary>The rider only has to come here.</summary>
    Zone,

    /// <summary>It leads to another scene. One has to stop before it, since many only pass by.</summary>
    Door,

    /// <summary>A door that one simply walks through. It lies behind the posts: whoever only turns before them stays.</summary>
    Gate,

    /// <summary>A road leaves the scene here: like a gate, but nobody arrives by it.</summary>
    Exit,

    /// <summary>A guest's horse stands here while it is served.</summary>
    Stall,

    /// <summary>The next guest's horse waits here, as near as its ride comes.</summary>
    Wait,

    /// <summary>A point that some part of the scene asks for.</summary>
    Spot,

    /// <summary>Nobody may get here yet. Only the content check looks at it.</summary>
    Shut,
}

internal static class MarkKinds
{
    public static readonly Dictionary<string, MarkKind> ByWord = Enum.GetValues<MarkKind>().ToDictionary(static kind => kind.Word);

    extension(MarkKind kind)
    {
        /// <summary>As a plan writes it.</summary>
        public string Word => kind.ToString().ToLowerInvariant();

        /// <summary>Whether one leaves the scene by it, and comes back by it.</summary>
        public bool IsEntrance => kind is MarkKind.Door or MarkKind.Gate;
    }
}
