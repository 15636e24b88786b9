namespace Game.Battle.Arenas.Bathtub;

/// <summary>Of rubber, with a ring to pull it by.</summary>
sealed class PlugModel : Model
{
    protected override void Draw(Pen pen)
    {
        pen.In(0x3C4650, gloss: 0.2f).Lathe(36, (0, 0), (1.2f, 0), (1.42f, 0.16f), (1.42f, 0.24f), (1.3f, 0.3f), (0.5f, 0.3f), (0.45f, 0.42f), (0, 0.42f));
        pen.In(0xD9A845, gloss: 0.5f).Hoop(new(0, 0.5f, 0), Vector3.UnitZ, 0.3f, 0.06f, segments: 20);
        pen.In(0xE4564A, gloss: 0.2f).Lathe(36, (1, 0.31f), (0.9f, 0.31f));
    }
}
