namespace Kestrum.Modules.Saves;

public interface ISaveConfiguration
{
    SaveConfigData SaveConfig { get; }
}
