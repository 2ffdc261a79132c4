/*
 * Keeps a row's colour, number and name in fields and copies them to the widgets in ApplyChanges.
 * Both setups do that at once, while a swap may put it off. The tweens all scale Content through
 * one helper, from the nothing that OnSpawn leaves it at.
 */
namespace GameCore.Gameplay.Environment;

/// <summary>One row of a yard's board. Colour and number belong to its place in the list, the name to its guest.</summary>
public sealed class TrackPositionUI : Component, IListLayoutElement, IPoolable
{
    private const float HideDuration = 0.25f, LiftDuration = 0.2f, Lifted = 1.1f;

    private Color _background;
    private string _numberText = "", _nameText = "";
    private bool _isOpen;

    /// <summary>What grows and shrinks.</summary>
    public required SceneObject Content { get; init; }

    public required Image Background { get; init; }
    public required Text Number { get; init; }
    public required Text FullName { get; init; }
    public float ShowDuration { get; init; } = 0.5f;
    public Easing ShowEase { get; init; } = Ease.OutBack;

    public Rectangle RectTransform => Object.Rectangle;

    public void Setup(Color background, int number, string fullName)
    {
        _background = background;
        _numberText = number.ToString();
        _nameText = fullName;
        _isOpen = false;
        ApplyChanges();
    }

    /// <summary>A row that nobody has.</summary>
    public void SetupOpen(Color background)
    {
        _background = background;
        _numberText = "";
        _nameText = "";
        _isOpen = true;
        ApplyChanges();
    }

    public Tween Show()
    {
        // The object has to be active before its content grows from nothing.
        Object.Active = true;
        return Scale(Vector3.One, ShowDuration).From(Vector3.Zero).With(ShowEase);
    }

    public void ShowImmediately() => Object.Active = true;

    /// <summary>
    /// Flattens the content in height only, and leaves the object active.
    /// </summary>
    public Tween? Hide() => Scale(new(1, 0, 1), HideDuration);

    public void HideImmediately() => Object.Active = false;

    public Tween ScaleIn() => Scale(new(Lifted), LiftDuration);

    public Tween ScaleOut() => Scale(Vector3.One, LiftDuration);

    /// <summary>
    /// Takes over colour and number but not the name, since the guest stays with the row. An open
    /// row takes nothing.
    /// </summary>
    public void SwapWith(IListLayoutElement other, bool applyImmediately)
    {
        if (_isOpen || other is not TrackPositionUI row) return;
        // Read from what the other row shows, not from its fields. So rows 2 and 3 can swap one
        // after the other and both get the right number, as long as neither applies it before both
        // have read.
        _background = row.Background.Color;
        _numberText = row.Number.Value;
        if (applyImmediately) ApplyChanges();
    }

    public void ApplyChanges()
    {
        Background.Color = _background;
        Number.Value = _numberText;
        FullName.Value = _nameText;
    }

    public void OnSpawn()
    {
        Content.StopTweens();
        Content.LocalScale = Vector3.Zero;
    }

    public void OnDespawn() { }

    private Tween Scale(Vector3 scale, float seconds)
    {
        // A tween still running would pull at the same scale as the new one.
        Content.StopTweens();
        return Content.ScaleTo(scale, seconds);
    }
}
