namespace Kestrum.Features.Unmask;

/// <summary>What is highlighted, and how.</summary>
public sealed record UnmaskSettings
{
    public ChainSegmentSettings ChainSettings { get; init; } = new();

    /// <summary>Seconds in which the pointer still presses what was there before it.</summary>
    public float LetsThrough { get; init; }

    /// <summary>Darkens everything else.</summary>
    public bool WithBackground { get; init; } = true;
    public float BackgroundAlpha { get; init; } = 0.9f;
    public float BackgroundVerticalOffset { get; init; }

    /// <summary>
    /// The hole has this picture's shape and the mask's size. Otherwise it fits what is on the screen, or has that size around a place in the world.
    /// </summary>
    public bool WithSprite { get; init; }
    public Sprite? MaskSprite { get; init; }
    public Vector2 MaskSize { get; init; } = new(100);
    public float SlicePixelPerUnit { get; init; } = 1;

    public SceneObject? Target { get; set; }

    /// <summary>What a key presses where there is a choice; the target itself when none is given.</summary>
    public SceneObject? Suggested { get; init; }

    /// <summary>Gives the player a way out, if there is one.</summary>
    public Action? Leave { get; init; }

    /// <summary>What the player is told beside the hole.</summary>
    public string Words { get; init; } = "";

    public bool WithHand { get; init; }
    public Vector3 HandRotation { get; init; }
    public Vector2 HandOffsetFromTarget { get; init; }
}
