namespace Engine;

/// <summary>Looks over one kind of content, and reports what is wrong with it.</summary>
public sealed record ContentCheck(string Name, Action<Faults> Run);
