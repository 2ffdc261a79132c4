namespace Content.Scenes;

/// <summary>What hangs on a wall fades with it, or it would seem to lie on the ground behind.</summary>
internal sealed class HangsOnWall(Mesh wall) : Component, ILateStep
{
    private View _own = null!;
    private View? _wall;

    void ILateStep.LateStep(float seconds)
    {
        if (_wall != null) _own.Opacity = _wall.Opacity;
    }

    protected override void OnStarted()
    {
        _own = Object.Find<View>()!;
        _wall = Object.Parent!.All<View>().Find(view => view.Mesh == wall);
    }
}
