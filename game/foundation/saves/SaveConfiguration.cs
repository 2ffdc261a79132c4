namespace Kestrum.Modules.Saves;

public sealed class SaveConfiguration(SaveConfigData saveConfig) : ISaveConfiguration
{
    public SaveConfigData SaveConfig => saveConfig;
}
