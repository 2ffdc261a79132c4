namespace GameCore.UI;

/// <summary>Asks for a name. The keyboard writes into it from the first moment. Without a new one the old name stays.</summary>
public sealed class RenamePopupUI : StablesPopupUI
{
    private Action<string>? _confirmCallback;

    public required TextField InputField { get; init; }

    public void Show(string name, Action<string> onConfirmed)
    {
        _confirmCallback = onConfirmed;
        Open();
        InputField.Value = name;
        World.Interface.Pointer.GiveKeysTo(InputField);
        InputField.IsSelected = true;
    }

    protected override void OnConfirmed()
    {
        if (!string.IsNullOrWhiteSpace(InputField.Value)) _confirmCallback?.Invoke(InputField.Value);
        Hide();
    }

    protected override void Forget()
    {
        base.Forget();
        _confirmCallback = null;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        InputField.Submitted += Confirm;
    }
}
