namespace Kestrum.Modules.Saves;

internal sealed class SaveConfiguration(SaveConfigData saveConfig) : ISaveConfiguration
{
    public SaveConfigData SaveConfig => saveConfig;
}
