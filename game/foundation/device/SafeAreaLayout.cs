/// <summary>Keeps what is below it within the <see cref="SafeArea"/>, as that is when it appears.</summary>
public sealed class SafeAreaLayout : Component
{
    protected override void OnCreated() => Object.Full();

    protected override void OnEnabled() => Object.Rectangle.Padding = SafeArea.MarginsAround(Object);
}
