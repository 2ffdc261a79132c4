namespace Engine;

/// <summary>What a play acts on: the real program with the game that runs in it now.</summary>
public interface IPlayStage : IWorldStage
{
    Host Host { get; }

    /// <summary>The mean of the last frames, in milliseconds.</summary>
    double FrameTime { get; }

    /// <summary>All the time that frames have run, over restarts and earlier plays on the same data.</summary>
    TimeSpan Played { get; }

    /// <summary>Closes the game as a player would and starts it again on the same data.</summary>
    void Restart();

    /// <summary>Ends the process without any farewell.</summary>
    void Kill();

    void SavePicture(string file);

    void Print(string text);
}
