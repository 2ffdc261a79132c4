namespace GameCore.Gameplay.Breeding;

/// <summary>Whatever is told of a horse in numbers is told in whole ones, rounded alike wherever it stands.</summary>
public static class WholeNumber
{
    public static int Of(float value) => (int)MathF.Round(value);
}
