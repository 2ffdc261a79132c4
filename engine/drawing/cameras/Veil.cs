namespace Engine;

/// <summary>Makes a figure glassy with everything on it, which may change meanwhile.</summary>
internal sealed class Veil
{
    private readonly List<View> _views = [];

    public SceneObject Figure { get; set; } = null!;
    public float Opacity { get; private set; } = 1;

    /// <summary>From 0 to 1: how long its figure has been in the way.</summary>
    public float Due { get; set; }

    public void Set(float opacity)
    {
        Opacity = opacity;
        foreach (var view in _views) view.Opacity = opacity;
    }

    /// <summary>What was put down is whole again. What is glassy for a reason of its own stays so.</summary>
    public void Gather()
    {
        var opacity = Opacity;
        Set(1);
        _views.Clear();
        Figure.FindAll(_views);
        for (var i = _views.Count - 1; i >= 0; i--)
            if (_views[i].Opacity < 1) _views.RemoveAt(i);
        Set(opacity);
    }
}
