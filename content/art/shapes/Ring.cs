namespace Content.Art.Shapes;

/// <summary>One ring of a loft: a middle and its two half axes.</summary>
public readonly record struct Ring(Vector3 Centre, Vector3 Right, Vector3 Up);
