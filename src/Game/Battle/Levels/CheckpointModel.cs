using Game.Battlefield.Scenery;

namespace Game.Battle.Levels;

/// <summary>A chequered ribbon across the way, and a pole at each end with a blue flag that can be run up.</summary>
public sealed class CheckpointModel : Model
{
    /// <summary>Metres: from pole to pole, and how high a flag gets.</summary>
    public const float Width = 7, Up = 1.75f;

    static readonly Paint Pole = new(0xFFF3DC, 0.25f), Gold = new(0xF3C24B, 0.6f), Blue = new(0x2E86E8, 0.05f), White = new(0xFFF8EA, 0.05f);

    /// <summary>They hang between the sun and the player: cloth shines through.</summary>
    const float Glow = 0.4f;

    protected override Baking Baking => Baking.Toy with { Darkest = 0.75f };

    protected override void Draw(Pen pen)
    {
        const float Square = Width / 16;
        for (var i = 0; i < 16; i++)
            for (var row = 0; row < 2; row++)
                pen.In((i + row) % 2 == 0 ? Blue : White).Box((i + 0.5f) * Square - Width / 2, 0.012f, (row - 0.5f) * Square, Square, 0.03f, Square, 0);
        foreach (var side in new[] { -1, 1 })
        {
            var foot = pen.At(side * (Width / 2 + 0.2f), 0, 0);
            foot.In(Gold).Lathe(16, (0.32f, 0), (0.3f, 0.1f), (0.1f, 0.18f), (0, 0.2f));
            foot.In(Pole).Rod(default, new(0, 3, 0), 0.07f, 0.055f);
            foot.In(Gold).Ball(new(0, 3.06f, 0), 0.14f);
            var flag = pen.Piece(side < 0 ? "left flag" : "right flag", at: new(side * (Width / 2 + 0.2f), 0.22f, 0));
            (side < 0 ? flag.Mirrored() : flag).At(0.06f, 0.5f, 0).Pennant(1.7f, 1, static share => (share is > 0.35f and < 0.55f ? White : Blue) with { Sway = 0.2f * share, Glow = Glow });
        }
    }
}
