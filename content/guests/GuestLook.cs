namespace Content.Guests;

/// <summary>One of the bodies that a guest can have.</summary>
public readonly record struct GuestLook(Mesh Body, float Size);
