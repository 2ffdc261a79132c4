using System.Numerics;

namespace Engine;

/// <summary>
/// Draws into a picture: one object's tree, in a light of its own and before nothing, for icons and previews; or without a
/// subject all that it sees. It does so when asked, or in every frame. Without a window its pictures stay empty until somebody
/// asks what the window would show.
/// </summary>
public sealed class PictureCamera(int width, int height) : Camera, ILateStep
{
    public Picture Picture { get; } = new(width, height);

    /// <summary>What is drawn alone, with all that hangs below it.</summary>
    public SceneObject? Subject { get; set; }

    public Light Light { get; set; } = Light.Studio;

    /// <summary>What moves is drawn with as many pixels as are seen of it, if its picture is shown with one unit of a screen for each of its own.</summary>
    public bool DrawsEveryFrame { get; set; }

    /// <summary>In pixels.</summary>
    internal Vector2 Size
    {
        get
        {
            var scale = DrawsEveryFrame ? World.Interface.Scale : 1;
            return Vector2.Max(new((int)(Picture.Width * scale), (int)(Picture.Height * scale)), Vector2.One);
        }
    }

    public override float Aspect => (float)Picture.Width / Picture.Height;

    /// <summary>Draws at once. The interface can show the picture right away.</summary>
    public void Draw() => World.Views.Painter?.Paint(this);

    /// <summary>Draws at once, and brings the pixels into memory for whoever wants to copy or save them.</summary>
    public Picture Take()
    {
        Draw();
        World.Views.Painter?.Read(this);
        return Picture;
    }

    protected override void OnEnabled() { } // the player does not look through it

    protected override void OnDisabled() { }

    void ILateStep.LateStep(float seconds)
    {
        if (DrawsEveryFrame) Draw();
    }
}
