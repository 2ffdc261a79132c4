using Content.Interface;
using Content.Sounds;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The player's level, how near the next one is, and his tool. Stars fly to it.</summary>
internal static class LevelPlate
{
    public static SceneObject Build(GameSounds sounds)
    {
        var tool = new Image();
        var progress = Progress(Honey, 32, "");
        var number = Label("1", On(Honey, 56));
        var star = Box(Free(Icon.Star, 112), number.At(0.5f, 0.57f)).Size(101, 96);
        var middle = Column(Hair, Label("Level", Small).Wide(), progress).Wide();
        var picture = Box(Box().Size(63, 63).With(tool)).Size(72, 72); // without a frame, or it would look like a button
        var plate = Row(Tight, star, middle, picture).Named("PlayerLevel").Pad(4, 0, 10, 0).Size(420, 90).On(static (brush, box) => brush.Plate(box, 34));
        return plate.With(new ToolLevelUI
        {
            Icon = Icon.Star.Sprite,
            LevelTMPFormat = "{0}",
            ProgressBar = progress.Get<SliderProgressBar>(),
            LevelTMP = number.Get<Text>(),
            ToolIconIMG = tool,
            ParticleAnimator = plate.Add(Flights.To(star)),
            AudioData = sounds.Interface("count-tick"),
        });
    }
}
