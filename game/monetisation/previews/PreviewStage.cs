namespace KestrumTemplates.RvPlacements;

/// <summary>Where the preview of a window stands: far from everything, before a camera that draws it alone. It goes when the window has gone.</summary>
public sealed class PreviewStage : Component
{
    public required PictureCamera Camera { get; init; }

    /// <summary>Shows what the camera sees.</summary>
    public required Image Picture { get; init; }

    /// <summary>A part of the window's way in, which brings the preview.</summary>
    public required Mediator ItemMediator { get; init; }

    public PreviewItem? Item { get; private set; }

    /// <param name="template">An object with a <see cref="PreviewItem"/>.</param>
    public void Show(Template template)
    {
        Clear();
        Item = template.Copy(Object.Container, Object).Get<PreviewItem>();
        Camera.Subject = Item.Object;
        Camera.DrawsEveryFrame = true;
        Picture.Sprite ??= Sprite.Of(template.Name, Camera.Picture);
        ItemMediator.Add(new(Item.Narrative, 0));
    }

    protected override void OnDisabled() => Clear();

    private void Clear()
    {
        ItemMediator.Clear();
        Item?.Object.Destroy();
        Item = null;
        Camera.Subject = null;
        Camera.DrawsEveryFrame = false;
    }
}
