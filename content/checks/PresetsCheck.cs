namespace Content.Checks;

/// <summary>Every shipped preset is there, and holds only records that today's game can read.</summary>
internal static class PresetsCheck
{
    public static void Run(Faults faults)
    {
        var catalog = ShippedPresets.Open();
        if (catalog.GetAll().Count == 0) faults.Add("SavePresets", "lists no preset");
        foreach (var entry in catalog.GetAll())
        {
            try { SaveBundle.Read(catalog.Load(entry.Id).Open() ?? throw new BadPresetException("It is missing or empty.")); }
            catch (Exception error) { faults.Add(entry.File, $"{error.Message} content/SavePresets/make.play makes the presets anew."); }
        }
    }
}
