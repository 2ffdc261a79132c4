namespace Kestrum.Core.Input;

/// <summary>Where a swipe began and ended, in pixels.</summary>
internal readonly record struct SwipeData(Vector2 StartPosition, Vector2 EndPosition, SwipeDirection Direction);
