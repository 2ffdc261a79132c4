/// <summary>Lets the pictures of a shared material repeat in a way of its own.</summary>
internal sealed class ApplyTiling : Component
{
    public Vector2 Tiling { get; init; } = Vector2.One;
    public Vector2 Offset { get; init; }
    public View? Renderer { get; init; }

    protected override void OnStarted() => (Renderer ?? Object.Get<View>()).Set("_MainTex_ST", new Vector4(Tiling, Offset.X, Offset.Y));
}
