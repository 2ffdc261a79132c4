namespace Engine;

/// <summary>Which way a turn goes.</summary>
public enum RotateMode
{
    /// <summary>To its angles, never by more than half a turn.</summary>
    Shortest = 0,

    /// <summary>To its angles, through every degree on the way: 720 is two full turns.</summary>
    BeyondFullTurn = 1,

    /// <summary>By its angles, about the axes of the world.</summary>
    AboutWorldAxes = 2,

    /// <summary>By its angles, about the axes of what is turned.</summary>
    AboutOwnAxes = 3,
}
