namespace GameModules.Services.PointerRendererService;

/// <param name="Offset">From the target to the arrow.</param>
/// <param name="MoveStrength">How far it bobs.</param>
/// <param name="MoveDuration">Seconds of one bob.</param>
/// <param name="MoveEase">How the bob is spread over its time.</param>
public sealed record PointerRendererSettings(Vector3 Offset, Vector3 MoveStrength, float MoveDuration, Easing MoveEase);
