namespace Content.Plays;

/// <summary>
/// Foals are born and grown at once, so only an older record makes the pen wait. "older-pen parents" and "older-pen foal"
/// leave such a record and begin anew. "hides-foal" tells whether the rider or the horse below him stands before its face.
/// </summary>
internal static class PenWords
{
    private const string Expected = "parents or foal";

    public static void Teach(PlayWords words)
    {
        words.Line("older-pen", line =>
        {
            var who = line.Word(0, Expected);
            line.EndsAfter(1);
            if (who is not ("parents" or "foal")) throw line.Wrong(Expected, who);
            return PlayWords.Now(stage => Leave(stage, line, hasFoal: who == "foal"));
        });
        words.CostlyValue("hides-foal", static stage => stage.World.Find<BreedingSpot>()?.Context.ChildHorse is { } foal
            ? new FaceCover(stage.World, foal.Object).IsBehind(stage.World.Find<Player>()!.CurrentMoveController.Transform) ? "yes" : "no"
            : null);
    }

    private static void Leave(IPlayStage stage, PlayLine line, bool hasFoal)
    {
        var game = stage.World.Container;
        var pen = stage.World.Find<BreedingSpot>() ?? throw line.Wrong("a pen", "none");
        var stable = game.Get<IStableService>();
        var spot = new BreedingSpotSaveData { UniqueID = pen.UniqueID };
        if (stable.GetAllHorses().Where(static horse => horse.Personal.IsAtHome).ToArray() is not [var mother, var father, ..])
            throw line.Wrong("two horses at home", "fewer");
        if (hasFoal)
        {
            spot.ChildHorseID = stable.AddHorse(game.Get<FoalGenerator>().Generate(mother, father));
            stable.GrowUpHorse(spot.ChildHorseID, GrownStage.Growing_0);
        }
        else
        {
            (spot.FirstParentHorseID, spot.SecondParentHorseID) = (mother.UniqueID, father.UniqueID);
            stable.ChangeHorseActivity(mother.UniqueID, ActivityStatus.Breeding);
            stable.ChangeHorseActivity(father.UniqueID, ActivityStatus.Breeding);
        }
        var key = game.Get<ISaveConfiguration>().SaveConfig.BreedingSavePath;
        game.Get<ISaveService>().Save(key, new BreedingSaveData { BreedingSpots = { [pen.UniqueID] = spot } });
        stage.Host.Restart();
    }
}
