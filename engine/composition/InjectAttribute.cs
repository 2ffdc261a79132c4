namespace Engine;

/// <summary>
/// Marks the method of a component through which it gets what it needs. The container calls it once, before the component
/// is created; that of the base class comes first.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class InjectAttribute : Attribute;
