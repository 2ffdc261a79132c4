namespace Engine;

/// <summary>A movement that can be sampled at any time, and that may depend on the figure's parameters.</summary>
public abstract class Motion
{
    /// <summary>In seconds.</summary>
    public abstract float Length { get; }

    public virtual bool Loops => true;

    public abstract void Sample(Animator animator, float time, Span<float> pose);

    /// <summary>Reports what lies after one time and not after the other, within one round.</summary>
    public virtual void Pass(Animator animator, float from, float to) { }
}
