namespace Engine;

/// <summary>A line that the player writes into the <see cref="Text"/> on the same object or below it.</summary>
public sealed class TextField : Component, IClick, IKeyTarget, IControl
{
    public int Longest { get; init; } = 16;

    public string Value
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (Object?.FindBelow<Text>() is { } text) text.Value = value;
            Changed?.Invoke(value);
        }
    } = "";

    /// <summary>What is typed comes here.</summary>
    public bool IsActive { get; private set; }

    /// <summary>The next letter takes the place of all that stands there.</summary>
    public bool IsSelected { get; set; }

    public event Action<string>? Changed;

    /// <summary>The player is done: with Enter, or by turning to something else.</summary>
    public event Action<string>? Entered;

    /// <summary>It was Enter.</summary>
    public event Action? Submitted;

    void IClick.Click(PointerEvent pointer) => IsSelected = false;

    void IKeyTarget.KeysCame() => IsActive = true;

    void IKeyTarget.KeysLeft()
    {
        IsActive = IsSelected = false;
        Entered?.Invoke(Value);
    }

    /// <summary>What leads on or out leaves the line as well, with one press.</summary>
    bool IKeyTarget.Key(InputEvent input)
    {
        if (input.Kind == InputKind.Text) Add(input.Text ?? "");
        else if (input.Key == Key.Backspace && Value.Length > 0)
        {
            Value = IsSelected ? "" : Value[..^1];
            IsSelected = false;
        }
        else if (input.Key is Key.Right or Key.End) IsSelected = false;
        else if (input.Key is Key.Enter or Key.Escape or Key.Tab or Key.Up or Key.Down) World.Interface.Pointer.GiveKeysTo(null);
        if (input is { Kind: InputKind.KeyDown, Key: Key.Enter }) Submitted?.Invoke();
        return IsActive || input.Key == Key.Enter;
    }

    protected override void OnDisabled()
    {
        if (IsActive) World.Interface.Pointer.GiveKeysTo(null);
    }

    private void Add(string text)
    {
        if (IsSelected)
        {
            Value = "";
            IsSelected = false;
        }
        foreach (var letter in text)
            if (World.Interface.Font.Has(letter) && Value.Length < Longest) Value += letter;
    }
}
