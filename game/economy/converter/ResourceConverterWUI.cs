namespace GameCore.UI;

/// <summary>Floats over a machine while it works: what goes in, what comes out, and how far it is.</summary>
public sealed class ResourceConverterWUI : Component
{
    public required Image InputIcon { get; init; }
    public required Image OutputIcon { get; init; }
    public required Text CountText { get; init; }
    public required Text TimeText { get; init; }

    /// <summary>For whoever knows what the player wants to hear besides.</summary>
    public required Text News { get; init; }

    /// <summary>Fills once for each unit.</summary>
    public required Image ProgressBar { get; init; }

    public void SetConvertResources(Sprite? input, Sprite? output)
    {
        InputIcon.Sprite = input;
        OutputIcon.Sprite = output;
    }

    public void Show(bool isWorking, PlaceValueNumberInt count)
    {
        Object.Active = isWorking;
        CountText.Write($"{count:short}");
    }

    public void SetProgress(float share, TimeSpan left)
    {
        ProgressBar.Fill = share;
        TimeText.WriteTime((float)Math.Ceiling(left.TotalSeconds));
    }
}
