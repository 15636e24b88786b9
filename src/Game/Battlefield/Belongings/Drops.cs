namespace Game.Battlefield.Belongings;

/// <summary>What stuffed animals sweat and weep.</summary>
static class Drops
{
    /// <summary>A plump drop around the pen, 1.2 metres high, with its tip along y.</summary>
    public static void Drop(this Pen pen) => pen.Lathe(16, (0, -0.38f), (0.25f, -0.28f), (0.34f, -0.04f), (0.28f, 0.2f), (0.12f, 0.53f), (0, 0.83f));
}
