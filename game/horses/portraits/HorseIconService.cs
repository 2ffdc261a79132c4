/*
 * Keeps a picture of each horse of the stable, by its ID, and of other horses, by name. Reserve
 * gives a portrait its block in an atlas, and Take dresses one preview horse for each portrait in
 * turn and writes the picture into that block. Initialize takes those of the stable; later ones
 * follow when a horse is added, when a new name is asked for, or when painting begins again.
 * Whoever asks gets the fallback as long as there is no picture.
 */
namespace GameCore.Gameplay.Breeding;

public sealed class HorseIconService(
    HorseIconServiceConfig config, IStableService stableService, IMessagingClient messagingClient, Wardrobe wardrobe, Container container, World world)
    : IHorseIconService, IDisposable
{
    /// <summary>Gives the look of one horse, written into a style that is there already or into a new one.</summary>
    private delegate HorseVisualStyle Dress(IHorseStyleGeneratorService looks, HorseVisualStyle? worn);

    /// <summary>
    /// Holds its own atlas, since the service moves on to a new one when that is full, and a later
    /// picture must still go into the old block.
    /// </summary>
    private sealed record Portrait(string Name, Dress Dress, RuntimeAtlas Atlas, (int X, int Y) Block)
    {
        /// <summary>For the player's own horses.</summary>
        public string? HorseID { get; init; }

        public Sprite? Sprite { get; set; }
    }

    private readonly Dictionary<string, Portrait> _ofStable = [], _ofOthers = [];
    private readonly HashSet<string> _adorned = []; // since their last picture
    private RuntimeAtlas? _atlas; // the one that has room
    private HorseVisualStyle? _previewHorseVisualStyle; // one material for all

    public void Initialize()
    {
        messagingClient.Subscribe<AddNewHorseMessage>(OnHorseAdded, SubscriptionType.Permanent);
        world.Views.PaintingBegan += TakeAllAgain;
        wardrobe.OnGiven += Note;
        Take([.. stableService.GetAllHorses().Select(Reserve)]);
    }

    public Sprite? GetHorseIcon(string? horseID)
    {
        if (!_ofStable.TryGetValue(horseID ?? "", out var portrait)) return config.FallbackSprite;
        // Remove answers true once for each note, so many requests in a row lead to one new
        // picture. The old one is returned meanwhile.
        if (_adorned.Remove(horseID!)) TakeSoon(portrait);
        return portrait.Sprite ?? config.FallbackSprite;
    }

    public Sprite? GetHorseIcon(string name, HorseStyleData look)
    {
        // The name alone is the key: the look counts on the first call, and later calls under that
        // name get the same portrait.
        if (!_ofOthers.TryGetValue(name, out var portrait))
        {
            portrait = _ofOthers[name] = Reserve(name, (looks, worn) => worn == null ? looks.GenerateStyleFrom(look) : looks.ChangeVisualStyle(worn, look));
            Take([portrait]);
        }
        return portrait.Sprite ?? config.FallbackSprite;
    }

    public void Dispose()
    {
        messagingClient.Unsubscribe<AddNewHorseMessage>(OnHorseAdded);
        world.Views.PaintingBegan -= TakeAllAgain;
        wardrobe.OnGiven -= Note;
    }

    /// <summary>Whoever asks may be painting just now.</summary>
    private void TakeSoon(Portrait portrait) => world.Tweens.Call(0, () => Take([portrait])).InRealTime();

    private void TakeAllAgain() => Take([.. _ofStable.Values, .. _ofOthers.Values]);

    /// <summary>The picture is taken once somebody looks at it, as that takes longer than a frame.</summary>
    private void Note(string horseID) => _adorned.Add(horseID);

    private void OnHorseAdded(AddNewHorseMessage message)
    {
        if (stableService.TryGetHorse(message.UniqueID, out var horse)) Take([Reserve(horse)]);
    }

    private Portrait Reserve(HorseSaveData horse)
    {
        var portrait = Reserve(horse.Personal.Name, (looks, worn) => worn == null ? looks.GenerateStyleFrom(horse) : looks.ChangeVisualStyle(worn, horse));
        // The copy with the ID is the one that is stored and returned, so the sprite that Take
        // sets on it is the one GetHorseIcon finds.
        return _ofStable[horse.UniqueID] = portrait with { HorseID = horse.UniqueID };
    }

    private Portrait Reserve(string name, Dress dress)
    {
        if (_atlas is not { HasEmptySpace: true }) _atlas = new(config.AtlasSettings);
        return new(name, dress, _atlas, _atlas.Reserve());
    }

    private void Take(Portrait[] portraits)
    {
        // Leaves before the template is asked for, so an empty stable does not load the art.
        if (portraits.Length == 0) return;
        var looks = container.Get<IHorseStyleGeneratorService>();
        using var sitting = new PortraitSitting(world, config.PreviewHorseTemplate(container), wardrobe);
        foreach (var portrait in portraits)
        {
            // If dressing or painting fails, the portrait keeps the sprite it had, or has none and
            // shows the fallback.
            try
            {
                _previewHorseVisualStyle = portrait.Dress(looks, _previewHorseVisualStyle);
                portrait.Atlas.Put(sitting.Take(_previewHorseVisualStyle, portrait.HorseID), portrait.Block);
                // Made with the first picture only. A later one goes into the same block, so the
                // sprite can stay.
                portrait.Sprite ??= portrait.Atlas.Picture.GetSpriteFromTexture(portrait.Block, portrait.Atlas.BlockSize);
            }
            catch (Exception error) { world.Log.Error($"There is no picture of {portrait.Name}: {error.Message}"); } // the others still get theirs
        }
    }
}
