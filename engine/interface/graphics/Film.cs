namespace Engine;

/// <summary>Shows pictures one after the other on the image of its object. Without further orders it stands still.</summary>
public sealed class Film : Component, IFrameStep
{
    private double _time;

    public Sprite[] Pictures { get; init; } = [];
    public float PicturesASecond { get; init; } = 12;
    public bool Loops { get; init; } = true;
    public float Speed { get; set; } = 1;
    public bool IsPlaying { get; private set; }

    public void Play() => IsPlaying = true;

    /// <summary>To the first picture, where it waits.</summary>
    public void Rewind()
    {
        IsPlaying = false;
        _time = 0;
        Show();
    }

    void IFrameStep.FrameStep(float seconds)
    {
        if (!IsPlaying) return;
        _time += seconds * Speed;
        Show();
    }

    private void Show()
    {
        if (Pictures.Length == 0 || Object.Find<Image>() is not { } image) return;
        var number = (int)(_time * PicturesASecond);
        if (!Loops && number >= Pictures.Length) IsPlaying = false;
        image.Sprite = Pictures[Loops ? number % Pictures.Length : Math.Min(number, Pictures.Length - 1)];
    }
}
