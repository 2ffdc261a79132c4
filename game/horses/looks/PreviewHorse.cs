namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>A horse that exists for screens and icons only: a camera draws it alone, in a light of its own.</summary>
public class PreviewHorse : Component, IPreviewWorldRender
{
    public required PictureCamera RenderCamera { get; init; }

    /// <summary>What is turned and drawn.</summary>
    public required SceneObject Horse { get; init; }

    public required HorseVisualController HorseVisualController { get; init; }

    /// <summary>What pops up when another horse is shown.</summary>
    public virtual SceneObject Transform => Horse;

    /// <summary>In degrees, from how it stood at first.</summary>
    public float Turn => MathF.Round(Angles.Of(Horse.Rotation * Quaternion.Inverse(OriginalRotation)).Y);

    public Picture RenderTexture => RenderCamera.Picture;

    protected Quaternion OriginalRotation { get; private set; }

    public virtual void ApplyVisual(GrownStage stage, HorseVisualStyle style)
    {
        HorseVisualController.SetGrowingStageImmediately(stage);
        HorseVisualController.SetVisualStyle(style);
    }

    public void Rotate(Vector2 delta, float speed) => Horse.Rotation = Angles.Turn(0, -delta.X * speed, 0) * Horse.Rotation;

    public void ResetChanges() => Horse.Rotation = OriginalRotation;

    protected override void OnCreated() => OriginalRotation = Horse.Rotation;
}
