namespace Content.Tables;

/// <summary>How a ware is carried and used.</summary>
public enum WareForm
{
    /// <summary>Stacked on both arms, and put on shelves.</summary>
    Goods,

    /// <summary>Taken into the hand.</summary>
    Tool,

    /// <summary>A bucket that is poured out.</summary>
    Water,
}
