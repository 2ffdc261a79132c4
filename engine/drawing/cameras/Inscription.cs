using System.Numerics;

namespace Engine;

/// <summary>The canvas on its object is written on something tall that stands there, and fades with it.</summary>
public sealed class Inscription : Component, ILateStep
{
    private const float Near = 0.6f; // metres

    private View? _board;

    void ILateStep.LateStep(float seconds)
    {
        if (_board is not { IsWorking: true }) _board = FindBoard();
        Object.Get<Canvas>().Opacity = _board?.Opacity ?? 1;
    }

    private View? FindBoard()
    {
        foreach (var group in World.Views.Groups)
        {
            if (group.Kind != ViewKind.Still || group.Mesh.High.Y < Cover.Tall) continue;
            foreach (var view in group.Views)
                if (view.ShadesGround && Vector2.Distance(Flattening.Flat(view.Object.Position), Flattening.Flat(Object.Position)) < Near) return view;
        }
        return null;
    }
}
