namespace Content.Tables;

/// <summary>The trade of a helper. Each has its file in helpers, and its line in HelperPlaces.</summary>
public enum HelperKind
{
    /// <summary>Stands at a spot while a guest waits there: behind a counter, beside a horse.</summary>
    Register,

    Carrier,
    Pump,

    /// <summary>Fetches a tool and mends what has broken down.</summary>
    Tool,
}
