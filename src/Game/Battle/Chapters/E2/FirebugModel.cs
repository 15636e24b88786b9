/*
 * Draws a burning match in the pen it is given: stick, flame and core share one pen tilted by 24
 * degrees, so a change of that tilt keeps them in line.
 */
namespace Game.Battle.Chapters.E2;

/// <summary>He has lit a match.</summary>
sealed class FirebugModel : GreatJackModel
{
    static readonly Paint Wood = new(0xF0D29A, 0.05f), Flame = new(0xFF7A1E, 0, glow: 1), Core = new(0xFFE04A, 0, glow: 1);

    protected override void DrawHeld(Pen hand)
    {
        var match = hand.At(default, turn: new(0, 0, 24));
        match.In(Wood).Rod(new(0, -0.5f, 0), new(0, 0.75f, 0), 0.065f, segments: 6);
        match.In(Flame).Lathe(16, (0, 0.5f), (0.2f, 0.6f), (0.29f, 0.8f), (0.24f, 1.05f), (0.1f, 1.4f), (0, 1.65f));
        match.At(0, 0, 0.16f).In(Core).Lathe(12, (0, 0.58f), (0.13f, 0.66f), (0.18f, 0.82f), (0.12f, 1), (0, 1.25f));
    }
}
