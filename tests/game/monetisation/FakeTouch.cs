/// <summary>A finger for buttons without a screen.</summary>
internal sealed class FakeTouch : BaseTouchHandlerMono
{
    public override event Action? OnTouched, OnCanceled;

    public void Press() => (Interactable ? OnTouched : OnCanceled)?.Invoke();
}
