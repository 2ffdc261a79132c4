namespace GameCore.UI.Buttons.Visuals;

public sealed class ImageVisualTouchHandler(Image image, Sprite enableSprite, Sprite disableSprite) : IVisualTouchHandler
{
    public void SetInteractable(bool interactable) => image.Sprite = interactable ? enableSprite : disableSprite;
}
