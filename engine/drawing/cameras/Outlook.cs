namespace Engine;

/// <summary>What a camera would see of something that it comes near for.</summary>
/// <param name="Hidden">The share of it that something else stands before, from 0 to 1.</param>
/// <param name="Filled">The share of the picture that is taken by what stands right before the camera.</param>
/// <param name="Worst">What hides the most of it, or else fills the most.</param>
public readonly record struct Outlook(float Hidden, float Filled, SceneObject? Worst)
{
    private const float Corner = 0.1f; // something at the edge frames the picture
    private const float MostHidden = 0.34f, MostFilled = 0.3f;

    /// <summary>One sees what it is about, though not all of it.</summary>
    public bool IsClear => Hidden <= MostHidden && Filled <= MostFilled;

    public bool IsFree => Hidden == 0 && Filled <= Corner;
}
