namespace Game.Tanks.Kit;

/// <summary>Digits of up to seven strokes.</summary>
static class Stencil
{
    /// <summary>Top, upper right, lower right, bottom, lower left, upper left and middle, for a reader in front of the tank.</summary>
    static readonly (float X, float Z, bool IsAcross)[] Strokes =
        [(0, -0.5f, true), (-0.5f, -0.25f, false), (-0.5f, 0.25f, false), (0, 0.5f, true), (0.5f, 0.25f, false), (0.5f, -0.25f, false), (0, 0, true)];

    static readonly string[] Digits = ["012345", "12", "01643", "01623", "5612", "05623", "056432", "012", "0123456", "012356"];

    public static IEnumerable<(float X, float Z, bool IsAcross)> StrokesOf(char digit) => Digits[digit - '0'].Select(stroke => Strokes[stroke - '0']);
}
