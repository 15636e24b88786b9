using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>What has gone into the moon with a <see cref="CaterpillarModel"/> comes out of another hole: its own end, in boxer shorts, that kicks its legs.</summary>
sealed class CaterpillarEndModel : Model
{
    public const string LeftLeg = "left leg", RightLeg = "right leg";

    /// <summary>How far the seat leans back, in degrees: one looks down on it.</summary>
    const float Lean = 48;

    static readonly Paint Cotton = new(0xFFFFFF, 0.1f, glow: 0.25f), Trim = new(0xFF4FA0, 0.3f, glow: 0.15f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.In(CaterpillarModel.Dark).Egg(new(0, 0, -0.1f), new(2.15f, 1.5f, 2.1f), segments: 26);
        pen.In(CaterpillarModel.Light).Egg(new(0, 0.8f, 0.2f), new(2.2f, 1.4f, 2.1f), segments: 26);
        var seat = pen.At(new(0, 1.9f, 0.8f), turn: new(-Lean, 166, 0)).At(default, turn: new(0, 0, 9));
        DrawShorts(seat);
        DrawLeg(seat.Piece(LeftLeg, at: new(1.35f, 1, 0)));
        DrawLeg(seat.Piece(RightLeg, at: new(-1.35f, 1, 0)).Mirrored());
    }

    /// <summary>With their back towards z.</summary>
    static void DrawShorts(Pen pen)
    {
        var wide = pen.At(Matrix4x4.CreateScale(1.28f, 1, 1));
        wide.In(Cotton).Lathe(36, (1.6f, -0.7f), (1.72f, -0.2f), (1.66f, 0.3f), (1.4f, 0.8f), (0.9f, 1.15f), (0, 1.3f));
        wide.In(Trim).Lathe(36, (1.5f, -1.1f), (1.72f, -1.02f), (1.76f, -0.82f), (1.74f, -0.62f), (1.55f, -0.55f));
        pen.OnBothSides(static side =>
        {
            var sleeve = side.Along(new(1, 0.3f, 0), new(0.45f, 0.85f, 0));
            sleeve.In(Cotton).Lathe(28, (1, 0), (1.02f, 0.8f), (0, 0.82f));
            sleeve.In(Trim).Lathe(28, (0.9f, 0.72f), (1.08f, 0.74f), (1.08f, 0.96f), (0.6f, 0.98f));
        });
        pen.At(new(0, 0.35f, 1.5f), turn: new(84, 0, 0)).At(default, turn: new(0, 180, 0)).In(Trim).Heart(0.85f, 0.28f, 0.08f);
    }

    /// <summary>Upwards, and towards x.</summary>
    static void DrawLeg(Pen pen)
    {
        pen.In(CaterpillarModel.Light).Bolster(18, (default, 0.7f), (new(0.75f, 1.3f, 0), 0.55f));
        var shoe = pen.At(0.8f, 1.35f, 0);
        shoe.In(Trim).Bolster(18, (new(0, -0.1f, 0), 0.62f), (new(0.05f, 0.1f, 0), 0.66f), (new(0.85f, 0.2f, 0), 0.6f));
        shoe.In(Cotton).Bolster(18, (new(0, 0.4f, 0), 0.6f), (new(0.9f, 0.5f, 0), 0.56f));
    }
}
