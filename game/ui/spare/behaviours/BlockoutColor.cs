/// <summary>Gives one object a colour of its own.</summary>
internal sealed class BlockoutColor(Color color) : Component
{
    public View? TargetRenderer { get; init; }

    protected override void OnCreated()
    {
        if ((TargetRenderer ?? Object.Find<View>()) is { } view) view.Tint = color;
    }
}
