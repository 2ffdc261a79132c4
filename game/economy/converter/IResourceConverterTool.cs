namespace GameModules.ResourceSpending;

/// <summary>What moves on a machine while it works.</summary>
public interface IResourceConverterTool
{
    void StartWork();

    void StopWork();

    /// <summary>1 shows one unit in the time that the tool takes by itself.</summary>
    void SetSpeed(float speed);

    /// <summary>From 0 to 1 within the unit that it shows.</summary>
    float GetNormalizedProgress();
}
