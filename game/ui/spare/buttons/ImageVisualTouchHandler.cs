/*
 * Swaps an image between two sprites as its control starts or stops answering.
 */
namespace GameCore.UI.Buttons.Visuals;

internal sealed class ImageVisualTouchHandler(Image image, Sprite enableSprite, Sprite disableSprite) : IVisualTouchHandler
{
    public void SetInteractable(bool interactable) => image.Sprite = interactable ? enableSprite : disableSprite;
}
