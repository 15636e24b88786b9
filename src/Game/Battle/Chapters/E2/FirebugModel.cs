namespace Game.Battle.Chapters.E2;

/// <summary>He has lit a match.</summary>
sealed class FirebugModel : GreatJackModel
{
    static readonly Paint Wood = new(0xF0D29A, 0.05f), Flame = new(0xFF9A2E, 0, glow: 1), Core = new(0xFFF2B0, 0, glow: 1);

    protected override void DrawHeld(Pen hand)
    {
        var match = hand.At(default, turn: new(0, 0, 24));
        match.In(Wood).Rod(new(0, -0.5f, 0), new(0, 0.75f, 0), 0.065f, segments: 6);
        match.In(Flame).Lathe(16, (0, 0.5f), (0.2f, 0.6f), (0.29f, 0.8f), (0.24f, 1.05f), (0.1f, 1.4f), (0, 1.65f));
        match.In(Core).Ball(new(0, 0.85f, 0.17f), 0.17f, segments: 12);
    }
}
