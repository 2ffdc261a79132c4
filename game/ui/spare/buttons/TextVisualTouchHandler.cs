/*
 * Gives a text one style and colour while its control answers and another pair while it does not;
 * both colours are white unless set.
 */
namespace GameCore.UI.Buttons.Visuals;

internal sealed class TextVisualTouchHandler(Text text, TextStyle enableStyle, TextStyle disableStyle) : IVisualTouchHandler
{
    public Color EnableColor { get; init; } = Color.White;
    public Color DisableColor { get; init; } = Color.White;

    public void SetInteractable(bool interactable) =>
        (text.Style, text.Color) = interactable ? (enableStyle, EnableColor) : (disableStyle, DisableColor);
}
