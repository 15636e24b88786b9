using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>Letters that rise from a sleeper's head, each larger than the one before.</summary>
sealed class SnoreModel : Model
{
    /// <summary>The piece with all of them.</summary>
    public const string Letters = "letters";

    static readonly Paint Ink = new(0x4A2AA8, 0.1f, glow: 0.2f);

    protected override Baking Baking => Baking.Flying;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.Piece(Letters).In(Ink);
        foreach (var (place, size) in new[] { (new Vector3(3.4f, 3.4f, 0.8f), 0.5f), (new(3.75f, 4.2f, 1.8f), 0.72f), (new(4.1f, 5, 3.1f), 1) })
            pen.At(place, turn: new(57, 0, -10)).Write("Z", size, stroke: 0.28f * size);
    }
}
