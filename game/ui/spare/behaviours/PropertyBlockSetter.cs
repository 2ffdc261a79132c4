namespace GameCore.Helpers;

/// <summary>Overrides one value of a material for a single object.</summary>
internal abstract class PropertyBlockSetter
{
    public required string PropertyName { get; init; }

    public bool SetProperty(View view)
    {
        view.Set(PropertyName, Value4);
        return true;
    }

    protected abstract Vector4 Value4 { get; }
}
