namespace Kestrum.SceneFader;

/// <summary>A word with up to three dots, one more each time.</summary>
public sealed record LoadingText(Text Label, string Word = "Loading", float DotsSpeed = 1)
{
    private static readonly string[] Dots = ["", ".", "..", "..."];

    public void Update()
    {
        var dots = Dots[(int)(Label.World.Clock.RealTime * DotsSpeed) % Dots.Length];
        if (Label.Value.Length != Word.Length + dots.Length) Label.Value = Word + dots;
    }
}
