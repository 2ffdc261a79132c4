namespace GameModules.InteractableSystem;

/// <summary>Metres from the middle of a mark on the ground, and what somebody means who stands there.</summary>
public static class NearMark
{
    /// <summary>He stands inside its frame.</summary>
    public const float Inside = 0.8f;

    /// <summary>He stands on its paint, be it on a corner.</summary>
    public const float OnPaint = 1.2f;

    /// <summary>He hides it with his body, and has come for nothing else.</summary>
    public const float Covering = 1.6f;

    /// <summary>He has stopped a step too early.</summary>
    public const float HalfStep = 2.4f;
}
