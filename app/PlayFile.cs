using System.Collections;
using Engine;

/// <summary>The script that was asked for, one step for each frame.</summary>
public sealed class PlayFile(Play play, IPlayStage stage)
{
    private readonly IEnumerator _steps = play.Run(stage).GetEnumerator();

    /// <summary>Why it ended early; nothing when every line held.</summary>
    public string? Failure { get; private set; }

    public static PlayFile Open(string path, PlayWords words, IPlayStage stage)
    {
        try
        {
            using var text = path == "-" ? Console.In : new StreamReader(path);
            return new PlayFile(new Play(path, text, words), stage);
        }
        catch (Exception error) when (WholeFile.IsOfDisk(error))
        {
            throw new StartException($"The play {path} cannot be read. Give the path of a text file, or - for standard input.", error);
        }
        catch (PlayException error)
        {
            throw new StartException(error.Message, error);
        }
    }

    public bool TakesPictures => play.Has("picture");

    /// <summary>Plays on until the next frame is wanted. False at the end.</summary>
    public bool Advance()
    {
        try { return _steps.MoveNext(); }
        catch (Exception error)
        {
            Failure = play.Explain(error, stage);
            return false;
        }
    }
}
