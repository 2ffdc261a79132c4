namespace Engine;

/// <summary>A place in the mixer. It fades out by itself once its source has let go of it.</summary>
internal sealed class Voice
{
    public SoundSource? Source;
    public SoundClip? Clip;
    public double At;
    public float Pitch, Left, Right;
    public float Turn; // how much higher than usual it sounds this time round
    public int Priority;
    public bool Loop, Fresh;
}
