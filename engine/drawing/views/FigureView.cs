namespace Engine;

/// <summary>Shows a mesh that follows the bones of the nearest <see cref="Engine.Animator"/> on its object or above it.</summary>
public sealed class FigureView : View
{
    public FigureView() { }

    public FigureView(Mesh? mesh, Material? material = null) : base(mesh, material) { }

    public Animator? Animator { get; private set; }

    internal override ViewKind Kind => Worn == null ? ViewKind.Figure : ViewKind.Coated;

    protected override void OnEnabled()
    {
        Animator = Object.FindAbove<Animator>();
        base.OnEnabled();
    }
}
