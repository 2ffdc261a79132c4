namespace Content.Art.People;

/// <summary>Where a sole stands. A positive pitch lifts the heel, a negative one the toes.</summary>
public record struct Foot(Vector3 Position, float Pitch = 0, float Yaw = 0, float Knee = 0); // Knee: how far it points outward
