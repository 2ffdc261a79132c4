using System.Numerics;

namespace Engine;

/// <summary>Decides for itself where its object catches the pointer: a point in units from the pivot, y down.</summary>
public interface ICatch : IPointerTarget
{
    bool Catches(Vector2 point);
}
