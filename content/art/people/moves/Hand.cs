namespace Content.Art.People;

/// <summary>Where a wrist is, seen from the chest as if the person stood upright, and where a stick in that hand would point.</summary>
public record struct Hand(Vector3 Position, Vector3 Grip, float Elbow = 0); // Elbow: 0 hangs, 1 is lifted sideways
