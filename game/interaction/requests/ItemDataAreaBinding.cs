namespace GameModules.InteractableSystem;

/// <summary>Where a kind of item is fetched. Its glow takes the colour of the guest who asked for it.</summary>
public sealed class ItemDataAreaBinding : Component
{
    public required ItemData ItemData { get; init; }
    public required InteractableArea Area { get; init; }
    public ParticlesColorSetter? ColorSetter { get; init; }

    public void Show() => Area.Show();

    public void Hide() => Area.Hide();

    public void SetColor(Color color) => ColorSetter?.SetColor(color);
}
