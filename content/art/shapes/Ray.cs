namespace Content.Art.Shapes;

/// <summary>From where a ray leaves the inside of a form, and how far above the surface its vertex lies.</summary>
public readonly record struct Ray(Vector3 From, Vector3 Toward, float Lift = 0);
