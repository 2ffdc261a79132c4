namespace Engine;

/// <summary>A component for which its object catches the pointer. Each kind of event goes to the nearest object above that wants it.</summary>
public interface IPointerTarget;
