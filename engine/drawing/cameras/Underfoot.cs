namespace Engine;

/// <summary>One walks on the view on its object, such as stairs, so <see cref="SeeThrough"/> never fades it.</summary>
public sealed class Underfoot : Component;
