/*
 * Draws a round rubber plug, a ring whose lower part is sunk in the knob, and a white band 0.01
 * above the rubber, clear of its surface.
 */
namespace Game.Battle.Arenas.Bathtub;

/// <summary>Of rubber, with a ring to pull it by.</summary>
sealed class PlugModel : Model
{
    protected override void Draw(Pen pen)
    {
        pen.In(0xFFC814, gloss: 0.25f).Lathe(36, (0, 0), (1.2f, 0), (1.42f, 0.16f), (1.42f, 0.24f), (1.3f, 0.3f), (0.5f, 0.3f), (0.45f, 0.42f), (0, 0.42f));
        pen.In(0xFF3D9E, gloss: 0.4f).Hoop(new(0, 0.5f, 0), Vector3.UnitZ, 0.3f, 0.06f, segments: 20);
        pen.In(0xFFFFFF, gloss: 0.2f).Lathe(36, (1.08f, 0.31f), (0.88f, 0.31f));
    }
}
