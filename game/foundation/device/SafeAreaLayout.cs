/// <summary>Keeps to the part of the picture that nothing covers. A window has neither notch nor banner, so that is all of it.</summary>
public sealed class SafeAreaLayout : Component
{
    protected override void OnCreated() => Object.Full();
}
