namespace Game.Data.Loading;

/// <summary>What songs are called without their folder.</summary>
public static class BundlePath
{
    public const string gameSoundRoot = "Game", homeSound = "Home";
}
