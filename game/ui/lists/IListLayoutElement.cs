namespace GameCore.UI;

/// <summary>A card that knows how it comes and goes. The layouts move it.</summary>
public interface IListLayoutElement
{
    Rectangle RectTransform { get; }

    Tween Show();

    void ShowImmediately();

    /// <summary>Ends out of sight.</summary>
    Tween? Hide();

    void HideImmediately();

    /// <summary>A little larger, before it moves; and back.</summary>
    Tween ScaleIn();

    Tween ScaleOut();

    /// <summary>It is about to take another one's place, and may take over what belongs to the place.</summary>
    void SwapWith(IListLayoutElement other, bool applyImmediately) { }

    void ApplyChanges() { }
}
