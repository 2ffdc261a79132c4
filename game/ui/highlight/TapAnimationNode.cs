namespace Kestrum.Features.Unmask;

/// <summary>One ring that spreads where the finger taps.</summary>
public sealed record TapAnimationNode(Graphic TapIMG, Vector3 TargetScale);
