namespace Kestrum.Modules.Levels;

public static class Constants
{
    public const string SAVE_KEY = "levels_data";
}
